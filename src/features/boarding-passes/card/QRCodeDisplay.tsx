/*
 * Turns the barcode text of a pass into a QR code with the app's icon in its middle, or shows a
 * "not available" text where there is none. The text is encoded into rows of modules, these are
 * joined into a single SVG path, and the path is scaled to a fixed size. The result is kept until
 * the text changes.
 */
import { memo, useMemo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { encode } from "uqr";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { drawingAccessibility } from "@/ui/components/Icon/drawingAccessibility";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { cardPictures } from "./cardPictures";

const CODE_SIZE = 124;
/**
 * With its margin the icon covers 25 + 2 × 2 = 29 on each side, so 841 of the 15,376 square units
 * of the code, about 5.5 %. Enlarging it uses up more of the error correction.
 */
const ICON_SIZE = 25;
const ICON_MARGIN = 2;

const createStyles = ({ colors: { canvas }, spacing: { gapS, radiusS } }: StyleContext) =>
  StyleSheet.create({
    field: {
      alignSelf: "center",
      padding: gapS,
      borderRadius: radiusS,
      backgroundColor: canvas.primary,
    },
    code: { width: CODE_SIZE, height: CODE_SIZE, alignItems: "center", justifyContent: "center" },
    icon: {
      position: "absolute",
      padding: ICON_MARGIN,
      backgroundColor: canvas.primary,
    },
    picture: { width: ICON_SIZE, height: ICON_SIZE },
  });

/** Covers each run of dark modules with one rectangle, so that no seams show between them. */
const drawCode = (text: string) => {
  // With 15 % to spare, scanners read it with the icon over 6 % of it.
  const { data, size } = encode(text, { ecc: "M", border: 0 });
  // One closed rectangle per run, one module high. Row 3 with dark modules at 0, 1 and 4 gives "M0
  // 3h2v1h-2z" and "M4 3h1v1h-1z".
  const path = data
    .flatMap((row, y) => {
      // Written as text, one character per module, so that the index of a match is also its
      // column.
      const runs = row.map((isDark) => (isDark ? "#" : " ")).join("");
      return [...runs.matchAll(/#+/g)].map(
        ({ 0: { length }, index }) => `M${index} ${y}h${length}v1h-${length}z`,
      );
    })
    .join("");
  // `size` is the number of modules per side. As the view box it makes one path unit one module,
  // whatever the length of the text.
  return { path, size };
};

const Code = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Encoding runs again only for a new text, not when the theme or language changes.
  const { path, size } = useMemo(() => drawCode(text), [text]);
  const accessibilityLabel = t("general:boarding_pass");

  return (
    <View
      {...drawingAccessibility({ accessibilityLabel })}
      accessibilityLabel={accessibilityLabel}
      style={styles.code}
    >
      <Svg aria-hidden width={CODE_SIZE} height={CODE_SIZE} viewBox={`0 0 ${size} ${size}`}>
        <Path d={path} fill="#000" />
      </Svg>
      <View style={styles.icon}>
        <DecorativePicture source={cardPictures.appIcon} style={styles.picture} />
      </View>
    </View>
  );
};

/** What gets scanned at the gate. */
export const QRCodeDisplay = memo(({ qrCodeValue }: { qrCodeValue?: string | null }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  // The light field and its padding surround the code, which is encoded without a border of its
  // own. The fallback text sits in a box of the same size, so the card keeps its height.
  return (
    <View style={styles.field}>
      {qrCodeValue ? (
        <Code text={qrCodeValue} />
      ) : (
        <View style={styles.code}>
          <Text>{t("general:number_not_available")}</Text>
        </View>
      )}
    </View>
  );
});
QRCodeDisplay.displayName = "QRCodeDisplay";

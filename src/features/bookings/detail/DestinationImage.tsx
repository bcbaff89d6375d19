/*
 * Shows a destination's photograph with its name on a strip in the top left corner, and falls back
 * to a default picture if there is no code or the photograph can't be loaded. One pressable
 * surface wraps it all and acts as a plain image unless a press handler is given.
 */
import { type ReactNode, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { DEFAULT_IMAGE, URL_IMAGE } from "@/common/constants";
import { addSymbolsBetween } from "@/common/texts";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { PressableSurface } from "@/ui/components/PressableSurface";
import { Text } from "@/ui/components/Text";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface DestinationImageProps {
  /** The airport's code. */
  destination?: string;
  /**
   * Shown on the strip and also the first part of the accessibility label.
   */
  destinationText: string;
  /** Laid over the lower edge. */
  children?: ReactNode;
  /** What is laid over it says, for those who don't see it. */
  overlayText?: string;
  imageHeight?: number;
  /**
   * Its presence decides whether the picture is announced as an image or as a button.
   */
  onPress?: () => void;
  /**
   * The picture inside gets the same identifier with "-image" added; without one, neither has any.
   */
  testID?: string;
}

/**
 * Used when the caller gives no height; the width always fills the parent.
 */
const DEFAULT_HEIGHT = 260;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    frame: { width: "100%", overflow: "hidden" },
    pressed: { opacity: ACTIVE_OPACITY },
    nameStrip: {
      position: "absolute",
      top: 0,
      left: 0,
      maxWidth: "100%",
      paddingVertical: 6,
      paddingHorizontal: spacing.gapXxl,
      backgroundColor: Primitives.color.brand.brand3,
    },
    overlay: { position: "absolute", bottom: 0, width: "100%" },
  });

/** The photograph of where a journey leads. */
export const DestinationImage = ({
  destination,
  destinationText,
  children,
  overlayText,
  imageHeight = DEFAULT_HEIGHT,
  onPress,
  testID,
}: DestinationImageProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Set by the picture's error event. Should the default picture fail as well, the value is
  // already true and nothing changes, so there is no loop.
  const [hasFailed, setHasFailed] = useState(false);
  // The file names are in lower case: "FRA" becomes "fra.jpg" after the base address.
  const photograph =
    destination && !hasFailed ? `${URL_IMAGE}${destination.toLowerCase()}.jpg` : DEFAULT_IMAGE;

  // Being accessible as a whole, the surface is read out as one element, so texts laid over the
  // picture are heard only if they are in its label.
  return (
    <PressableSurface
      accessible
      accessibilityRole={onPress ? "imagebutton" : "image"}
      accessibilityLabel={addSymbolsBetween([destinationText, overlayText], ", ")}
      accessibilityHint={t("general:destination_image")}
      hasAction={Boolean(onPress)}
      onPress={onPress}
      style={({ pressed }) => [styles.frame, { height: imageHeight }, pressed && styles.pressed]}
      testID={testID}
    >
      <DecorativePicture
        source={photograph}
        priority="high"
        contentFit="cover"
        onError={() => setHasFailed(true)}
        style={StyleSheet.absoluteFill}
        testID={testID && `${testID}-image`}
      />
      <View style={styles.nameStrip}>
        <Text status="inverted" {...textLooks.heading}>
          {destinationText}
        </Text>
      </View>
      {children ? <View style={styles.overlay}>{children}</View> : null}
    </PressableSurface>
  );
};

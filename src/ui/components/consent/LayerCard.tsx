import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import type { BannerSettings } from "@/services/platform/consent";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { BLACK_50 } from "@/ui/design-system/tokens";
import { CoveringWindow } from "../CoveringWindow";

interface LayerCardProps {
  label: string;
  settings: BannerSettings;
  /** The platform's own way back: the back button or the Escape key. */
  onBack: () => void;
}

const GREATEST_WIDTH = 560;

const createStyles = ({ spacing, safeAreaInsets: { top, bottom } }: StyleContext) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: "center",
      justifyContent: "flex-end",
      paddingTop: top + spacing.gapXxl,
      backgroundColor: BLACK_50,
    },
    card: {
      flexShrink: 1,
      width: "100%",
      maxWidth: GREATEST_WIDTH,
      paddingBottom: bottom + spacing.gapL,
      borderTopLeftRadius: spacing.radiusL,
      borderTopRightRadius: spacing.radiusL,
      // It holds the focus only until the user moves on to a button.
      outlineStyle: "solid",
      outlineWidth: 0,
    },
  });

/** Lies above the whole app until the user has decided. */
export const LayerCard = ({
  label,
  settings,
  onBack,
  children,
}: PropsWithChildren<LayerCardProps>) => {
  const styles = useThemeAwareObject(createStyles);
  const backgroundColor = settings.generalStyleSettings.layerBackgroundColorHex;

  return (
    <CoveringWindow label={label} onBack={onBack}>
      <View style={styles.backdrop}>
        <View tabIndex={-1} style={[styles.card, { backgroundColor }]}>
          {children}
        </View>
      </View>
    </CoveringWindow>
  );
};

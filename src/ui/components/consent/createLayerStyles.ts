/*
 * Turns the banner settings into the styles that the consent layers and their rows share, so a
 * change here shows in all of them.
 */
import { StyleSheet } from "react-native";
import type { BannerSettings } from "@/services/platform/consent";
import { Tokens } from "@/ui/design-system/tokens";
import { calculatedLineHeight } from "@/ui/design-system/typography";

const { spacing } = Tokens;

export const createLayerStyles = ({ generalStyleSettings }: BannerSettings) => {
  const { font, textColorHex } = generalStyleSettings;
  // Common to regular and bold text, which differ only in the font family. The heading sets no
  // size; that comes from the text look its user adds.
  const text = { color: textColorHex, fontSize: font.fontSize };

  return StyleSheet.create({
    content: { gap: spacing.gapL, padding: spacing.gapXxl, paddingBottom: spacing.gapL },
    heading: { color: textColorHex, fontFamily: font.boldFont },
    text: {
      ...text,
      fontFamily: font.regularFont,
      lineHeight: calculatedLineHeight(font.fontSize),
    },
    boldText: {
      ...text,
      fontFamily: font.boldFont,
      lineHeight: calculatedLineHeight(font.fontSize),
    },
    buttons: { gap: spacing.gapS, paddingHorizontal: spacing.gapXxl },
  });
};

/*
 * Shows a short label in a bordered chip whose colours depend on its type. Border, padding and
 * background sit on the text itself, so one style entry sets chip and letters together. The outer
 * view carries the testID and gives the text a parent in which flex-start keeps it as narrow as
 * its label.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { Text } from "./Text";

interface TagProps {
  label: string;
  /**
   * Also the key into the style sheet, so a new type needs an entry of the same name there.
   */
  type?: "info" | "warning" | "success";
  /**
   * Applied after the type's style, to the text and not to the outer view.
   */
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const createStyles = ({ colors: { background, border, color, content }, spacing }: StyleContext) =>
  StyleSheet.create({
    chip: {
      flexDirection: "row",
      alignSelf: "flex-start",
      borderWidth: 2,
      borderRadius: spacing.radiusXs,
      paddingHorizontal: spacing.gapS,
      paddingVertical: spacing.gapXxs,
    },
    info: {
      backgroundColor: background.primary,
      borderColor: border.opaque,
      color: content.secondary,
    },
    warning: {
      backgroundColor: background.warning,
      borderColor: color.border.warningLight,
      color: content.primary,
    },
    success: {
      backgroundColor: background.positive,
      borderColor: color.border.successLight,
      color: content.primary,
    },
  });

/**
 * For warning and success; info uses the note look instead.
 */
const strong = {
  categoryIOS: TextCategoryIOS.FootnoteBold,
  categoryAndroid: TextCategoryAndroid.LabelMedium,
};

export const Tag = ({ label, type = "info", style, testID }: TagProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View testID={testID}>
      <Text
        {...(type === "info" ? textLooks.note : strong)}
        center
        style={[styles.chip, styles[type], style]}
      >
        {label}
      </Text>
    </View>
  );
};

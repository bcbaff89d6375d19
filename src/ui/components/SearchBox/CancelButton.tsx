/*
 * Draws the text button beside the search box and dims it while pressed. When it can be pressed is
 * up to the search box, which disables it until the first focus.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryStyleAndroid, textLooks } from "@/ui/design-system/typography";
import { Text } from "../Text";
import { getTouchSlop, Touchable } from "../Touchable";

interface CancelButtonProps {
  onPress: () => void;
  disabled: boolean;
  /**
   * Goes to the text, not to the pressable around it.
   */
  testID?: string;
}

/** The text is wide enough, and the search box is right beside it. */
const { top, bottom } = getTouchSlop(TextCategoryStyleAndroid["body-large"].lineHeight);
/**
 * Worked out once on loading, from the same line height on every platform.
 */
const slop = { top, bottom };

/**
 * The gap to the search box is padding, so it takes presses and counts in the width that the
 * search box measures.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    button: { paddingLeft: spacing.gapS },
    pressed: { opacity: 0.2 },
  });

export const CancelButton = ({ onPress, disabled, testID }: CancelButtonProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  return (
    <Touchable
      accessibilityRole="button"
      onPress={onPress}
      disabled={disabled}
      hitSlop={slop}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text {...textLooks.body} numberOfLines={1} testID={testID}>
        {t("general:cancel")}
      </Text>
    </Touchable>
  );
};

/*
 * Draws a link as a row of its own, with the optional icon in front of the label and no underline.
 * It shares its props with `TextLink`, but gets its height from vertical padding and asks for no
 * extra touch area. While disabled, both the label and the icon take on a paler look.
 */
import { StyleSheet } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Icon } from "./Icon";
import { Text } from "./Text";
import type { TextLinkProps } from "./TextLink";
import { Touchable } from "./Touchable";
import { usePressOnce } from "./usePressOnce";

const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    row: { flexDirection: "row", alignItems: "center", paddingVertical: spacing.gapL },
    icon: { marginRight: spacing.gapS },
    label: { flexShrink: 1 },
  }),
  iconColor: content.primary,
  disabledIconColor: content.tertiary,
});

/**
 * `identityTag` is accepted through the shared props but isn't read here.
 */
export const TextLinkRow = ({ label, icon, style, disabled, onPress, testID }: TextLinkProps) => {
  const styles = useThemeAwareObject(createStyles);

  // Without an icon the label moves to the start of the row, since the gap between them belongs to
  // the icon's style.
  return (
    <Touchable
      accessibilityRole="link"
      testID={testID}
      disabled={disabled}
      onPress={usePressOnce(onPress)}
      style={[styles.row, style]}
    >
      {icon && (
        <Icon
          name={icon}
          color={disabled ? styles.disabledIconColor : styles.iconColor}
          style={styles.icon}
        />
      )}
      <Text
        categoryIOS={TextCategoryIOS.BodyRegular}
        categoryAndroid={TextCategoryAndroid.BodyMedium}
        status={disabled ? "ghost" : "regular"}
        style={styles.label}
      >
        {label}
      </Text>
    </Touchable>
  );
};

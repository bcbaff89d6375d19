/*
 * Draws the frame of a form field: an optional icon on the left, the field itself, and an icon or
 * button on the right. Error, focus, size and read-only state each add a style to the same box,
 * and a later style wins over an earlier one. The frame holds no state of its own; it is told of
 * focus and error by its props.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { type AnyIconName, Icon, type IconProps } from "../Icon";

export interface InputBoxProps {
  children?: ReactNode;
  iconName?: AnyIconName;
  rightIcon?: AnyIconName;
  /**
   * Turns the right icon into a button; without it the icon is a plain picture.
   */
  rightIconOnPress?: IconProps["onPress"];
  /** Takes the place of the right icon. */
  rightButton?: ReactNode;
  size?: "small" | "regular";
  isFocused?: boolean;
  /**
   * Only colours the border and the icons here; the message itself isn't drawn. An empty string
   * counts as no error.
   */
  error?: string;
  /**
   * Lays a pale veil over the frame and disables the right icon's button. A `rightButton` isn't
   * told, so its owner has to disable it.
   */
  disabled?: boolean;
  readOnly?: boolean;
}

const createStyles = ({ colors, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    box: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      minHeight: 48,
      paddingHorizontal: spacing.gapL,
      borderWidth: 2,
      borderRadius: 4,
      borderColor: colors.border.primary,
      backgroundColor: colors.background.primary,
    },
    smallBox: { minHeight: 36 },
    failedBox: { borderColor: colors.border.negative },
    focusedBox: { borderColor: Primitives.color.brand.brand3 },
    readOnlyBox: { borderWidth: 0, backgroundColor: "transparent", paddingHorizontal: 0 },
    leftIcon: { marginRight: spacing.gapS },
    input: { flex: 1, flexDirection: "row", alignItems: "center" },
    rightIcon: { marginLeft: spacing.gapS },
    veil: {
      position: "absolute",
      top: -1,
      right: -1,
      bottom: -1,
      left: -1,
      borderRadius: 4,
      backgroundColor: "rgba(255, 255, 255, 0.65)",
    },
  }),
  iconColor: colors.content.primary,
  failedIconColor: colors.content.negative,
});

export const InputBox = ({
  children,
  iconName,
  rightIcon,
  rightIconOnPress,
  rightButton,
  size,
  isFocused,
  error,
  disabled,
  readOnly,
}: InputBoxProps) => {
  const styles = useThemeAwareObject(createStyles);
  const iconColor = error ? styles.failedIconColor : styles.iconColor;

  // An error beats focus for the border colour. Read-only comes last and sets the border width to
  // 0, so there an error shows in the icon colour alone. On the right, `??` brings in the icon for
  // null or undefined, while a `rightButton` of false leaves the place empty.
  return (
    <View>
      <View
        testID="text-input-container"
        style={[
          styles.box,
          size === "small" && styles.smallBox,
          error ? styles.failedBox : isFocused && styles.focusedBox,
          readOnly && styles.readOnlyBox,
        ]}
      >
        {iconName && (
          <Icon
            name={iconName}
            color={iconColor}
            style={styles.leftIcon}
            testID="text-input-icon"
          />
        )}
        <View style={styles.input}>{children}</View>
        {rightButton ??
          (rightIcon && (
            <Icon
              name={rightIcon}
              color={iconColor}
              style={styles.rightIcon}
              onPress={rightIconOnPress}
              disabled={disabled}
            />
          ))}
      </View>
      {disabled && <View style={styles.veil} />}
    </View>
  );
};

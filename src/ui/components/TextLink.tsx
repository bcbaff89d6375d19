/*
 * Draws an underlined text link with an optional icon behind it. The underline is the bottom
 * border of the view around the label, so the icon stays outside it. Theme-dependent styles and
 * icon colours come from `createStyles`, and presses go through `usePressOnce` before they reach
 * the caller.
 */
import {
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { type AnyIconName, Icon } from "./Icon";
import { Text } from "./Text";
import { getTouchSlop, Touchable } from "./Touchable";
import { usePressOnce } from "./usePressOnce";

/**
 * `TextLinkRow` takes the same props, so a change here affects both kinds of link.
 */
export interface TextLinkProps {
  label: string;
  icon?: AnyIconName;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: PressableProps["onPress"];
  testID?: string;
  /** Links aren't tracked; screens may name them all the same. */
  identityTag?: string;
}

const UNDERLINE_WIDTH = 2;
/**
 * Together with the underline this makes 22, so `getTouchSlop` adds (44 - 22) / 2 = 11 on each
 * side. Keep it in line with the label's real height.
 */
const LABEL_HEIGHT = 20;

/**
 * The icon colours stay outside `StyleSheet.create` because they are passed as plain `color`
 * values, not as styles.
 */
const createStyles = ({ colors: { background, content }, spacing }: StyleContext) => ({
  ...StyleSheet.create({
    link: { flexDirection: "row", alignItems: "center" },
    label: {
      flexShrink: 1,
      backgroundColor: background.primary,
      borderBottomWidth: UNDERLINE_WIDTH,
      borderBottomColor: background.inversePrimary,
    },
    icon: { marginLeft: spacing.gapXs },
  }),
  iconColor: content.primary,
  disabledIconColor: content.tertiary,
});

export const TextLink = ({ label, icon, style, disabled, onPress, testID }: TextLinkProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <Touchable
      accessibilityRole="link"
      testID={testID}
      disabled={disabled}
      onPress={usePressOnce(onPress)}
      hitSlop={getTouchSlop(LABEL_HEIGHT + UNDERLINE_WIDTH)}
      style={[styles.link, style]}
    >
      <View style={styles.label}>
        <Text {...textLooks.strongDetail} status={disabled ? "ghost" : "regular"}>
          {label}
        </Text>
      </View>
      {icon && (
        <Icon
          name={icon}
          size={18}
          color={disabled ? styles.disabledIconColor : styles.iconColor}
          style={styles.icon}
        />
      )}
    </Touchable>
  );
};

/*
 * Draws an icon by name, either as a plain picture or, given `onPress`, as a button around the
 * same picture. Size and colour are settled first and go to `Drawing` with the remaining text
 * props, `testID` among them. `style` goes to the outer element in both cases and so places the
 * icon; for the drawing itself only its colour is read. The label goes to the button if there is
 * one, else to the drawing.
 */
import { memo } from "react";
import {
  type ColorValue,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import type { ArvoIconName } from "@/ui/design-system/icons/ArvoIcons";
import type { GlyphName, IconNameMember } from "@/ui/design-system/icons/IconName";
import { ACTIVE_OPACITY, DEFAULT_OPACITY } from "@/ui/design-system/pressable";
import { useTheme } from "@/ui/design-system/theme";
import { getTouchSlop, Touchable, type TouchableProps } from "../Touchable";
import { Drawing } from "./Drawing";
import { DEFAULT_ICON_SIZE } from "./GlyphIcon";

export type AnyIconName = IconNameMember | GlyphName | ArvoIconName;

export interface IconProps extends Omit<TextProps, "style" | "onPress" | "children"> {
  name: AnyIconName;
  size?: number;
  color?: ColorValue;
  /** A color in a single style colours the icon. */
  style?: StyleProp<TextStyle>;
  /** Makes the icon a button, which takes every press. */
  onPress?: PressableProps["onPress"];
  /**
   * Has an effect only together with `onPress`, as do `pressableProps`, the hint and the role.
   */
  disabled?: boolean;
  pressableProps?: Omit<TouchableProps, "children" | "style" | "hitSlop">;
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: "none" } });

/**
 * A list of styles has no `color` key and a falsy style is skipped, so both give undefined and
 * leave the choice to the theme, unless the `color` prop is set.
 */
const getStyleColor = (style: StyleProp<TextStyle>) =>
  style && typeof style === "object" && "color" in style ? style.color : undefined;

export const Icon = memo(
  ({
    name,
    size: wantedSize,
    color,
    style,
    onPress,
    disabled,
    pressableProps,
    accessibilityLabel,
    accessibilityHint,
    accessibilityRole = "imagebutton",
    ...drawingProps
  }: IconProps) => {
    const { theme } = useTheme();
    // With `||` in place of `??` a size of 0 also becomes the default.
    const size = wantedSize || DEFAULT_ICON_SIZE;
    const containerStyle = style as StyleProp<ViewStyle>;
    const drawing = (
      <Drawing
        {...drawingProps}
        name={name}
        size={size}
        color={color || getStyleColor(style) || theme.colors.content.primary}
        accessibilityLabel={onPress ? undefined : accessibilityLabel}
      />
    );

    if (!onPress) return <View style={containerStyle}>{drawing}</View>;

    return (
      <Touchable
        hitSlop={getTouchSlop(size)}
        {...pressableProps}
        style={({ pressed }) => [
          containerStyle,
          { opacity: pressed ? ACTIVE_OPACITY : DEFAULT_OPACITY },
        ]}
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        onPress={onPress}
        disabled={disabled}
      >
        <View style={styles.untouchable}>{drawing}</View>
      </Touchable>
    );
  },
);
Icon.displayName = "Icon";

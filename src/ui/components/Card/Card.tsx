/*
 * Draws a themed surface around its children and settles whether it acts as a button. With a
 * header the children go through `CardContent`, which stretches the header to the edges; without
 * one they sit directly in the surface. Every look is a separate style that the flags switch on or
 * off.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { ACTIVE_OPACITY, DEFAULT_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { createSurfaceShadow } from "../createSurfaceShadow";
import { PressableSurface } from "../PressableSurface";
import type { TouchableProps } from "../Touchable";
import { CardContent } from "./CardContent";

export interface CardProps extends Omit<TouchableProps, "children" | "style"> {
  children?: ReactNode;
  centered?: boolean;
  /** Marks the top edge in the brand's colour. */
  showBorder?: boolean;
  /**
   * Squares the header's top corners too, since the flag is passed on to `CardContent`.
   */
  notRounded?: boolean;
  /** Content of a strip across the top. */
  header?: ReactNode;
  disableShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The header in `CardContent` cancels `padding` with negative margins of the same `gapL`, so the
 * two have to change together.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    card: { padding: spacing.gapL, backgroundColor: background.primary },
    centered: { alignItems: "center", justifyContent: "center" },
    border: { borderTopWidth: 4, borderTopColor: Primitives.color.brand.brand1 },
    rounded: { borderRadius: spacing.radiusS },
    shadow: createSurfaceShadow({
      color: background.inversePrimary,
      opacity: 0.16,
      offset: 4,
      radius: 4,
    }),
  });

/** The surface that most panels sit on; with `onPress` a button that takes every press. */
export const Card = ({
  children,
  onPress,
  centered = false,
  showBorder = false,
  notRounded = false,
  header,
  disableShadow = false,
  style,
  ...surfaceProps
}: CardProps) => {
  const styles = useThemeAwareObject(createStyles);
  // Only `onPress` counts here. A card with just `onLongPress` still has an action, but gets
  // neither the button role nor the fade while it is pressed.
  const isButton = Boolean(onPress);

  // The order of the props matters: `surfaceProps` can override `accessible` and the role, but not
  // `hasAction`, `onPress` or `style`, which come after them. In the style list the caller's
  // `style` is last and wins over everything, even the opacity.
  return (
    <PressableSurface
      accessible={isButton}
      accessibilityRole={isButton ? "button" : undefined}
      {...surfaceProps}
      hasAction={isButton || Boolean(surfaceProps.onLongPress)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        centered && styles.centered,
        showBorder && styles.border,
        !notRounded && styles.rounded,
        !disableShadow && styles.shadow,
        { opacity: isButton && pressed ? ACTIVE_OPACITY : DEFAULT_OPACITY },
        style,
      ]}
    >
      {header ? (
        <CardContent
          header={header}
          centered={centered}
          notRounded={notRounded}
          hasBorder={showBorder}
        >
          {children}
        </CardContent>
      ) : (
        children
      )}
    </PressableSurface>
  );
};

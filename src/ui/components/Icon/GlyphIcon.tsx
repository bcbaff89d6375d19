/*
 * Fills in the name, size and colour that Glyph requires, and passes the other props on unchanged.
 */
import { type ColorValue, StyleSheet, type TextProps } from "react-native";
import type { GlyphName, IconNameMember } from "@/ui/design-system/icons/IconName";
import { Tokens } from "@/ui/design-system/tokens";
import { Glyph } from "./Glyph";
import { getGlyphName } from "./glyphs";

export interface GlyphIconProps extends TextProps {
  /**
   * A name that getGlyphName doesn't resolve is handed on as it is.
   */
  name: IconNameMember | GlyphName;
  size?: number;
  color?: ColorValue;
}

/**
 * Also replaces a size of 0, as the fallback is chosen with ||.
 */
export const DEFAULT_ICON_SIZE = 24;

/** A bare glyph without a container, which can carry an animated style. */
export const GlyphIcon = ({ name, size, color, style, ...props }: GlyphIconProps) => (
  <Glyph
    {...props}
    name={getGlyphName(name) ?? name}
    size={size || DEFAULT_ICON_SIZE}
    color={color || StyleSheet.flatten(style)?.color || Tokens.content.primary}
    style={style}
  />
);

import { type ColorValue, StyleSheet, Text, type TextProps } from "react-native";
import { ICON_FONT_FAMILY } from "@/ui/design-system/icons/ICON_FONT_FAMILY";
import { drawingAccessibility } from "./drawingAccessibility";
import { getCharacter } from "./glyphs";

interface GlyphProps extends TextProps {
  name: string;
  size: number;
  color: ColorValue;
}

const styles = StyleSheet.create({
  glyph: { fontFamily: ICON_FONT_FAMILY, includeFontPadding: false, userSelect: "none" },
});

/** One character of the icon font. Some are twice as wide as high, so the width is left to the font. */
export const Glyph = ({ name, size, color, style, ...props }: GlyphProps) => (
  <Text
    allowFontScaling={false}
    {...drawingAccessibility(props)}
    {...props}
    style={[style, styles.glyph, { fontSize: size, lineHeight: size, color }]}
  >
    {getCharacter(name)}
  </Text>
);

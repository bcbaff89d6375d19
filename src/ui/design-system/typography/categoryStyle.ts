/*
 * Builds a text style from a font face and a size. Without a factor the line height is 1.4 times
 * the size, so 20 gives 28.
 */
import { calculatedLineHeight } from "./calculatedLineHeight";
import { FontFamily } from "./FontFamily";

export const categoryStyle = (
  face: keyof typeof FontFamily,
  fontSize: number,
  letterSpacing = 0,
  lineHeightFactor?: number,
) => ({
  fontFamily: FontFamily[face],
  fontSize,
  lineHeight: calculatedLineHeight(fontSize, lineHeightFactor),
  letterSpacing,
});

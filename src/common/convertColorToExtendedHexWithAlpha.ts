/** Adds an alpha channel to a color like "#006BAC". */
export const convertColorToExtendedHexWithAlpha = (color: string, alpha?: number): string => {
  if (!alpha) return color;
  if (!/#[\da-f]{6}/i.test(color)) {
    throw new Error(
      `Received color ${color} as an invalid non-hex color format in convertColorToExtendedHexWithAlpha`,
    );
  }
  return (
    color +
    Math.round(alpha * 255)
      .toString(16)
      .padStart(2, "0")
  );
};

/** The width of the screen that sizes are drawn for. */
const REFERENCE_WIDTH = 350;

/** Grows and shrinks a size with the screen; `factor` tells which fraction of the change applies. */
export const scaleToScreen = (size: number, screenWidth: number, factor = 1) =>
  size + factor * ((size * screenWidth) / REFERENCE_WIDTH - size);

import type { Size } from "@/services/platform/passportCamera";

const TALL_WINDOW = { width: 0.9, height: 0.35 };
/** A passport's open page, in millimetres. */
const PAGE = { width: 125, height: 88 };
const HIGHEST = 0.5;

/**
 * The frame for the passport, as fractions of the view. In a wide one it has a page's proportions: a page
 * that is held into it would be too small to be read in a frame as wide as the view.
 */
export const getScanArea = ({ width, height }: Size): Size => {
  const proportions = PAGE.width / PAGE.height;
  const isWide = TALL_WINDOW.width * width > TALL_WINDOW.height * height * proportions;
  if (!isWide) return TALL_WINDOW;
  const frameWidth = Math.min(TALL_WINDOW.width * width, HIGHEST * height * proportions);
  return { width: frameWidth / width, height: frameWidth / proportions / height };
};

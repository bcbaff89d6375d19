export const BIN_WIDTH = 50;

const SHIFT_AT_REST = 80;

/** How the bin follows the row, which has been dragged by `translation` (negative to the left). */
export const getBinAppearance = (translation: number) => {
  "worklet";
  const visible = Math.min(Math.max(-translation / BIN_WIDTH, 0), 1);
  return { opacity: visible, transform: [{ translateX: SHIFT_AT_REST * (1 - visible) }] };
};

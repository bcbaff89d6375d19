/** Rounded half up to two decimals; the inner rounding clears what binary fractions leave behind. */
export const calculatedLineHeight = (fontSize: number, factor = 1.4) =>
  Math.round(Number((fontSize * factor * 100).toPrecision(12))) / 100;

/*
 * Checks the rounding to two decimals and the default factor of 1.4, which undefined brings in.
 */
import { calculatedLineHeight } from "./calculatedLineHeight";

// 11.5 times 1.35 is 15.525, a half that has to go up to 15.53.
test.each([
  [20, undefined, 28],
  [28, undefined, 39.2],
  [13, 1.3, 16.9],
  [11, 1.3, 14.3],
  [11.5, 1.35, 15.53],
])("%d with the factor %s gives %d", (fontSize, factor, expected) => {
  expect(calculatedLineHeight(fontSize, factor)).toBe(expected);
});

/*
 * Checks count and gap, also around the width where a second item just fits: 24 + 18 + 24 = 66.
 */
import { calculateRepeatingItemLayout } from "./calculateRepeatingItemLayout";

// In the first row (300 + 6) / (16 + 6) allows 13 items, and (300 - 13 * 16) / 12 leaves gaps of
// 7.67.
test.each([
  [300, 16, 6, 13, 7.67],
  [66, 24, 18, 2, 18],
  [65, 24, 18, 1, 0],
  [20, 24, 18, 1, 0],
  [0, 24, 18, 1, 0],
])("%d wide, items of %d, at least %d apart", (width, size, smallestGap, count, gap) => {
  const layout = calculateRepeatingItemLayout(width, size, smallestGap);
  expect(layout.count).toBe(count);
  expect(layout.gap).toBeCloseTo(gap, 2);
});

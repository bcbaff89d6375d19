/** Spreads as many items of one size as fit from edge to edge. */
export const calculateRepeatingItemLayout = (
  width: number,
  itemSize: number,
  smallestGap: number,
) => {
  const count = Math.floor((width + smallestGap) / (itemSize + smallestGap));
  const gap = (width - count * itemSize) / (count - 1);
  return count >= 2 && gap >= smallestGap ? { count, gap } : { count: 1, gap: 0 };
};

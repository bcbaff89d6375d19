/**
 * Reads the three indexes out of a segment id. The pattern isn't anchored, so "x-I12J3S45-y" gives
 * 12, 3 and 45.
 */
interface SegmentIndexes {
  itemIndex: number;
  journeyIndex: number;
  segmentIndex: number;
}

/** Empty for a text without such an id. */
export function parseSegmentIdToIndexes(
  segmentId: string,
): SegmentIndexes | Partial<SegmentIndexes> {
  const match = /I(\d+)J(\d+)S(\d+)/.exec(segmentId);
  if (!match) return {};
  const [itemIndex, journeyIndex, segmentIndex] = match.slice(1).map(Number);
  return { itemIndex, journeyIndex, segmentIndex };
}

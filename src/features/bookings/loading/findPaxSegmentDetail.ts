import type { BookingSegment } from "../records/BookingJourney";
import type { BookingPax, PaxSegmentDetail } from "../records/BookingPax";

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

/** What a passenger has on a segment, if the booking holds a place for it. */
export function findPaxSegmentDetail(
  { itemDetails }: BookingPax,
  { segmentId }: Pick<BookingSegment, "segmentId">,
): PaxSegmentDetail | undefined {
  const {
    itemIndex = -1,
    journeyIndex = -1,
    segmentIndex = -1,
  } = parseSegmentIdToIndexes(segmentId ?? "");
  const journey = itemDetails?.[itemIndex]?.journeyDetails?.[journeyIndex];
  return journey?.segmentDetails?.[segmentIndex];
}

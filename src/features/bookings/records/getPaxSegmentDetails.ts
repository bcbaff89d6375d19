import type { PaxItemDetail, PaxSegmentDetail } from "./BookingPax";

/** What a passenger has on each segment, in the booking's order. */
export const getPaxSegmentDetails = ({ journeyDetails }: PaxItemDetail): PaxSegmentDetail[] =>
  (journeyDetails ?? []).flatMap(({ segmentDetails }) => segmentDetails ?? []);

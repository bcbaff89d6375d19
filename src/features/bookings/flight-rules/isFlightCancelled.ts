import type { BookingLeg, BookingSegment } from "../records/BookingJourney";
import { DOTOperationalState } from "../records/DOTOperationalState";

export const isFlightCancelled = ({
  isCancelled,
  operationalState,
}: Pick<BookingLeg, "isCancelled" | "operationalState">): boolean =>
  isCancelled === true || operationalState === DOTOperationalState.CNL;

/** One that lands on the way doesn't arrive without either part. */
export const isSegmentCancelled = ({ legs }: BookingSegment): boolean =>
  legs.some(isFlightCancelled);

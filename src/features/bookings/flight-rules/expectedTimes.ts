import type { BookingJourney, BookingLeg, BookingSegment } from "../records/BookingJourney";
import { toInstant } from "./instants";

/** A late flight hasn't left or landed before its estimated time; an early one counts by its schedule. */
const getLater = (scheduled: string | undefined, estimated: string | null | undefined): number => {
  const instant = toInstant(scheduled);
  return Math.max(instant, toInstant(estimated) || instant);
};

export const getExpectedDeparture = (
  leg: Pick<BookingLeg, "departure" | "estimatedDepartureTime"> | undefined,
): number => getLater(leg?.departure, leg?.estimatedDepartureTime);

/** Estimates are told for its legs only. */
export const getExpectedSegmentDeparture = ({ departure, legs }: BookingSegment): number =>
  getLater(departure, legs[0]?.estimatedDepartureTime);

export const getExpectedArrival = (
  leg: Pick<BookingLeg, "arrival" | "estimatedArrivalTime"> | undefined,
): number => getLater(leg?.arrival, leg?.estimatedArrivalTime);

/** A journey goes on until all its flights have landed. */
export const getExpectedJourneyArrival = ({ arrival, segments }: BookingJourney): number => {
  const estimates = segments
    .flatMap(({ legs }) => legs)
    .flatMap(({ estimatedArrivalTime }) => toInstant(estimatedArrivalTime) || []);
  return Math.max(toInstant(arrival), ...estimates);
};

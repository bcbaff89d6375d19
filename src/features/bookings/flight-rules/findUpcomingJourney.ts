import type { BookingJourney } from "../records/BookingJourney";
import { toInstant } from "./instants";

/** The first in the booking's order that hasn't arrived. */
export function findUpcomingJourney(
  journeys: readonly BookingJourney[],
  now = new Date(),
): BookingJourney | undefined {
  return journeys.find(({ arrival }) => toInstant(arrival) >= now.getTime());
}

import type { BookingJourney } from "../records/BookingJourney";
import { getExpectedJourneyArrival } from "./expectedTimes";

/** The first in the booking's order that hasn't arrived. */
export function findUpcomingJourney(
  journeys: readonly BookingJourney[],
  now = new Date(),
): BookingJourney | undefined {
  return journeys.find((journey) => getExpectedJourneyArrival(journey) >= now.getTime());
}

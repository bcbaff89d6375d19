/*
 * Flattens a booking, or just its next journey, into a list of legs. A failure on the way is
 * logged and gives an empty list, so callers needn't catch anything.
 */
import { logError } from "@/services/platform/logging";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingLeg } from "../records/BookingJourney";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { getNextJourney } from "./nextDeparture";

function getJourneys(booking: BookingDetails, onlyNextJourney: boolean, now: Date) {
  const journeys = getFlightJourneys(booking);
  if (!onlyNextJourney) return journeys;
  const next = getNextJourney(journeys, now);
  // Caught in getLegsFromBooking: having no journey left ends in a log entry and an empty list.
  if (!next) throw new Error("No journey of the booking is left.");
  return [next];
}

/** Each leg carries the check-in marks of its segment. */
export function getLegsFromBooking(
  booking: BookingDetails,
  onlyNextJourney = false,
  now = new Date(),
): BookingLeg[] {
  try {
    // The spread copies each leg, so the marks don't end up on the booking's own legs.
    return getJourneys(booking, onlyNextJourney, now).flatMap(({ segments }) =>
      segments.flatMap(({ legs, _checkedIn, _canCheckIn }) =>
        legs.map((leg) => ({ ...leg, _checkedIn, _canCheckIn })),
      ),
    );
  } catch (error) {
    logError({ functionName: "getLegsFromBooking", error });
    return [];
  }
}

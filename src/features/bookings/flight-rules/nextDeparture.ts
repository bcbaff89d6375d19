/*
 * Finds the earliest flight or journey still to depart. Both exports hand their list to one
 * search, which skips cancelled entries and goes by the expected departure rather than the planned
 * one.
 */
import type { BookingJourney, BookingLeg } from "../records/BookingJourney";
import { getExpectedDeparture } from "./expectedTimes";
import { isFlightCancelled } from "./isFlightCancelled";

type Departing = Pick<
  BookingLeg,
  "departure" | "estimatedDepartureTime" | "isCancelled" | "operationalState"
>;

function findNextDeparture<Section extends Departing>(
  sections: readonly Section[],
  now: Date,
): Section | undefined {
  // Departing exactly now still counts, and a NaN departure fails the comparison. The sort is
  // stable, so equals keep their listed order.
  const [next] = sections
    .filter((section) => !isFlightCancelled(section))
    .map((section) => ({ section, departure: getExpectedDeparture(section) }))
    .filter(({ departure }) => departure >= now.getTime())
    .sort((a, b) => a.departure - b.departure);
  return next?.section;
}

/** The earliest that is still to depart, whatever the order of the list. */
export const getNextLeg = <Leg extends Departing>(legs: readonly Leg[], now = new Date()) =>
  findNextDeparture(legs, now);

export const getNextJourney = (journeys: readonly BookingJourney[], now = new Date()) =>
  findNextDeparture(journeys, now);

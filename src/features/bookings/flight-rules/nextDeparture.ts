import type { BookingJourney } from "../records/BookingJourney";
import { toInstant } from "./instants";

interface WithDeparture {
  departure: string;
}

function findNextDeparture<Section extends WithDeparture>(
  sections: readonly Section[],
  now: Date,
): Section | undefined {
  const [next] = sections
    .map((section) => ({ section, departure: toInstant(section.departure) }))
    .filter(({ departure }) => departure >= now.getTime())
    .sort((a, b) => a.departure - b.departure);
  return next?.section;
}

/** The earliest that hasn't departed, whatever the order of the list. */
export const getNextLeg = <Leg extends WithDeparture>(legs: readonly Leg[], now = new Date()) =>
  findNextDeparture(legs, now);

export const getNextJourney = (journeys: readonly BookingJourney[], now = new Date()) =>
  findNextDeparture(journeys, now);

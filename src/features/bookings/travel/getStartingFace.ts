import { addHoursTo, toInstant } from "../flight-rules/instants";
import type { BookingJourney } from "../records/BookingJourney";

const HOURS_AFTER_ARRIVAL = 6;

/** The place of the journey that a card opens on: the way back once the passenger has long arrived. */
export const getStartingFace = (
  [outbound, inbound]: readonly BookingJourney[],
  now = Date.now(),
): 0 | 1 => {
  const turningPoint = addHoursTo(toInstant(outbound?.arrival), HOURS_AFTER_ARRIVAL);
  return inbound && now > turningPoint ? 1 : 0;
};

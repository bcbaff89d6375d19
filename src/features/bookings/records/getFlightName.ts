import type { BookingLeg } from "./BookingJourney";

/** A flight as passengers and other services know it: carrier and number together. */
export const getFlightName = ({
  carrier,
  flightNumber,
}: Pick<BookingLeg, "carrier" | "flightNumber">): string => (carrier ?? "") + (flightNumber ?? "");

import type { BookingLeg } from "./BookingJourney";

type Flight = Pick<BookingLeg, "carrier" | "operatingCarrier" | "flightNumber">;

/** Who sells the flight; mostly that is who flies it. */
export const getCarrier = ({
  carrier,
  operatingCarrier,
}: Pick<Flight, "carrier" | "operatingCarrier">): string => carrier || operatingCarrier || "";

/** A flight as passengers and other services know it: carrier and number together. */
export const getFlightName = (flight: Flight): string =>
  getCarrier(flight) + (flight.flightNumber ?? "");

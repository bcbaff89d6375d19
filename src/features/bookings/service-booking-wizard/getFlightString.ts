/*
 * Names a flight by local departure time, carrier and number, with a fixed text for none.
 */
import { getLocalTime } from "@/common/dates";
import type { ServiceBookingFlight } from "../records/ServiceBooking";

export const getFlightString = (flight: ServiceBookingFlight | undefined) =>
  flight
    ? `${getLocalTime(flight.departure)} ${flight.carrier}${flight.flightNumber}`
    : "invalid_flight";

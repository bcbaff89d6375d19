import type { BookingDetails } from "@/features/bookings";
import { findFlightOfPass } from "@/features/bookings/shared";
import type { PassData } from "../BoardingPassStorePassenger";
import { readPassDate } from "./readPassDate";

const getBookedArrival = (pass: PassData, booking: BookingDetails | undefined): number => {
  const flight = findFlightOfPass(pass, booking);
  const instants = [flight?.arrival, flight?.legs.at(-1)?.estimatedArrivalTime]
    .map((time) => Date.parse(time ?? ""))
    .filter(Number.isFinite);
  return instants.length > 0 ? Math.max(...instants) : Number.NaN;
};

/**
 * When the flight of a pass lands; NaN when nothing tells. The pass itself has only the clock at the
 * destination, which has to be read in the device's zone, so its booking is asked first.
 */
export const getArrivalInstant = (pass: PassData, booking: BookingDetails | undefined): number =>
  getBookedArrival(pass, booking) || readPassDate(pass.arrivalDate, pass.arrivalTime).getTime();

import { addDays } from "date-fns/addDays";
import { getDateInLocalTimezone } from "@/common/dates";
import { toInstant } from "../flight-rules/instants";
import { logBookingFailure } from "../loading/logBookingFailure";
import { getFlights } from "../loading/serviceBookings";
import type { ServiceBookingFlight } from "../records/ServiceBooking";

const departsAfterTomorrowsSameTime = (now: Date) => {
  const earliest = addDays(now, 1);
  return ({ departure }: ServiceBookingFlight) => {
    const localDeparture = getDateInLocalTimezone(departure);
    return localDeparture !== undefined && localDeparture > earliest;
  };
};

const departsAfter = (arrival: string | undefined) => {
  const earliest = toInstant(arrival) || 0;
  return ({ departure }: ServiceBookingFlight) => toInstant(departure) > earliest;
};

/**
 * The flights that can be chosen: none of the next 24 hours, and for the way back none before the arrival of
 * the flight there. `undefined` when they can't be loaded.
 */
export const loadSelectableFlights = async (
  origin: string,
  destination: string,
  departureDate: string,
  outboundArrival?: string,
  now = new Date(),
): Promise<ServiceBookingFlight[] | undefined> => {
  try {
    const flights = await getFlights(origin, destination, departureDate);
    return flights.filter(departsAfterTomorrowsSameTime(now)).filter(departsAfter(outboundArrival));
  } catch (error) {
    logBookingFailure("getFlights", error);
    return undefined;
  }
};

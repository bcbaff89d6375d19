import { addDays } from "date-fns/addDays";
import { getDateInLocalTimezone } from "@/common/dates";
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

/** None when they can't be loaded. */
export const loadSelectableFlights = async (
  origin: string,
  destination: string,
  departureDate: string,
  now = new Date(),
): Promise<ServiceBookingFlight[]> => {
  try {
    const flights = await getFlights(origin, destination, departureDate);
    return flights.filter(departsAfterTomorrowsSameTime(now));
  } catch (error) {
    logBookingFailure("getFlights", error);
    return [];
  }
};

import {
  type BookingDetails,
  getFlightJourneys,
  isWithinApisCheckRange,
} from "@/features/bookings";
import { owesPassengerInformation } from "./owesPassengerInformation";

/** Whether passenger information is still missing and can still be given. */
export function apisRequiredForBooking(
  booking: BookingDetails | undefined,
  now = new Date(),
): boolean {
  const [journey] = getFlightJourneys(booking);
  if (!booking || !journey) return false;
  return (
    booking.paxes.some(owesPassengerInformation) && isWithinApisCheckRange(journey.departure, now)
  );
}

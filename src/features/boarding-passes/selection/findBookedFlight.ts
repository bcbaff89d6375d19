import type { BookingDetails, BookingSegment } from "@/features/bookings";
import { getFlightJourneys, getFlightName } from "@/features/bookings/shared";
import type { PassData } from "../BoardingPassStorePassenger";
import { getPassDate } from "./getPassDate";

/** What a pass doesn't say contradicts nothing. */
const agrees = (said: string | null | undefined, expected: string) => !said || said === expected;

/** The flight of a pass in its booking; nothing when the booking doesn't hold it any more. */
export const findBookedFlight = (
  { flight, originAirportCode, departureDate }: PassData,
  booking: BookingDetails | undefined,
): BookingSegment | undefined =>
  getFlightJourneys(booking)
    .flatMap(({ segments }) => segments)
    .find(
      (segment) =>
        getFlightName(segment) === flight &&
        agrees(originAirportCode, segment.origin) &&
        agrees(departureDate, getPassDate(segment.departure)),
    );

/*
 * Flattens bookings into one list of flight segments for the push registration: bookings to
 * journeys, journeys to segments. The file key is looked up once for each journey and copied to
 * all its segments.
 */
import { removeTime } from "@/common/dates";
import { type BookingJourney, type BookingRetrieval, getFlightJourneys } from "@/features/bookings";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { logger } from "@/services/platform/logging";

const RESERVATION_SYSTEM = "AMA";

/**
 * Takes the first reference of this tour operator; undefined when the journey has no references or
 * none of that operator.
 */
const getFilekey = ({ bookingRefs }: BookingJourney) =>
  bookingRefs?.find(({ tourOperator }) => tourOperator === RESERVATION_SYSTEM)?.reference;

/** All flights of the bookings, flown ones included. Without a file key nobody could match a message. */
export const getBookedFlightSegments = (
  bookings: readonly BookingRetrieval[],
): BookedFlightSegment[] => {
  const journeys = bookings.flatMap(({ bookingDetails }) => getFlightJourneys(bookingDetails));
  return journeys.flatMap((journey) => {
    const pnrFilekey = getFilekey(journey);
    return journey.segments.flatMap((segment) => {
      // An empty key counts as missing too. The empty array makes flatMap drop the segment, with
      // one warning for each.
      if (!pnrFilekey) {
        logger.warn("Ignoring segment without PNR filekey");
        return [];
      }
      return {
        pnrFilekey,
        carrierCode: segment.carrier ?? "",
        flightNumber: segment.flightNumber ?? "",
        departureDate: removeTime(segment.departure),
        originAirport: segment.origin,
        destinationAirport: segment.destination,
      };
    });
  });
};

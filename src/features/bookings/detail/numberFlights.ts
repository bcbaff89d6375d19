import type { BookingDetails } from "../records/BookingDetails";
import { getFlightJourneys } from "../records/getFlightJourneys";

/** All flights in the order of the booking, with their places in it and a running number from 1. */
export const numberFlights = (booking: BookingDetails | undefined) => {
  const journeys = getFlightJourneys(booking);
  return journeys
    .flatMap(({ segments }, journeyIndex) =>
      segments.map((segment, segmentIndex) => ({
        segment,
        journeyIndex,
        segmentIndex,
        isInLastJourney: journeyIndex === journeys.length - 1,
      })),
    )
    .map((flight, index) => ({ ...flight, flightPositionNumber: index + 1 }));
};

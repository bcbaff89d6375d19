import { createSelector } from "@reduxjs/toolkit";
import type { RootState } from "@/state/RootState";
import { selectAllBookings } from "./bookingListSelectors";
import { getExpectedArrival, getExpectedJourneyArrival } from "./flight-rules/expectedTimes";
import { summariseBooking } from "./flight-rules/summariseBooking";
import type { BookingDetails } from "./records/BookingDetails";
import type { BookingLeg } from "./records/BookingJourney";
import { getFlightJourneys } from "./records/getFlightJourneys";

const selectJourneysByArrival = createSelector([selectAllBookings], (records) =>
  records
    .flatMap(({ bookingDetails }) =>
      !bookingDetails || bookingDetails._notRetrievable || bookingDetails.isCancelled
        ? []
        : getFlightJourneys(bookingDetails).map((journey) => ({
            bookingDetails,
            arrival: getExpectedJourneyArrival(journey),
            legs: journey.segments.flatMap(({ legs }) => legs),
          })),
    )
    .sort((a, b) => a.arrival - b.arrival),
);

const isAhead = (leg: BookingLeg) => getExpectedArrival(leg) >= Date.now();

/** Follows the clock: at the last landing another booking is the next one, whether anything has changed or not. */
const findUpcomingJourney = (state: RootState) =>
  selectJourneysByArrival(state).find(({ legs }) => legs.some(isAhead));

/** The booking whose next journey arrives first. */
export const selectUpcomingBooking = (state: RootState): BookingDetails | undefined =>
  findUpcomingJourney(state)?.bookingDetails;

/** The first flight of that journey that hasn't landed. */
export const selectCurrentLeg = (state: RootState): BookingLeg | undefined =>
  findUpcomingJourney(state)?.legs.find(isAhead);

export const makeSelectUpcomingBookingSummary = () =>
  createSelector([selectUpcomingBooking, selectCurrentLeg], (booking, leg) =>
    summariseBooking(booking, leg),
  );

import { createSelector } from "@reduxjs/toolkit";
import { logError } from "@/services/platform/logging";
import type { RootState } from "@/state/RootState";
import { getExpectedArrival, getExpectedJourneyArrival } from "./flight-rules/expectedTimes";
import { findUpcomingJourney } from "./flight-rules/findUpcomingJourney";
import { summariseBooking } from "./flight-rules/summariseBooking";
import type { BookingDetails } from "./records/BookingDetails";
import type { BookingLeg } from "./records/BookingJourney";
import { getFlightJourneys } from "./records/getFlightJourneys";

/** The booking whose next journey arrives first. */
export const selectUpcomingBooking = createSelector(
  [(state: RootState) => state.bookings],
  ({ data }): BookingDetails | undefined => {
    const now = new Date();
    const [next] = data
      .flatMap(({ bookingDetails }) => {
        if (!bookingDetails || bookingDetails._notRetrievable || bookingDetails.isCancelled) {
          return [];
        }
        const journey = findUpcomingJourney(getFlightJourneys(bookingDetails), now);
        return journey ? { bookingDetails, arrival: getExpectedJourneyArrival(journey) } : [];
      })
      .sort((a, b) => a.arrival - b.arrival);
    return next?.bookingDetails;
  },
);

const selectUpcomingLegs = createSelector([selectUpcomingBooking], (booking): BookingLeg[] => {
  try {
    return getFlightJourneys(booking)
      .flatMap(({ segments }) => segments)
      .flatMap(({ legs }) => legs);
  } catch (error) {
    logError({ functionName: "selectUpcomingLegs", error });
    return [];
  }
});

/** Follows the clock: it is looked for at every call. */
export const selectCurrentLeg = (state: RootState): BookingLeg | undefined =>
  selectUpcomingLegs(state).find((leg) => getExpectedArrival(leg) >= Date.now());

export const makeSelectUpcomingBookingSummary = () =>
  createSelector([selectUpcomingBooking, selectCurrentLeg], (booking, leg) =>
    summariseBooking(booking, leg),
  );

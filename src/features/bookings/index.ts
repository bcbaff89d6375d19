export { addBoardingPassesToStore } from "./addBoardingPassesToStore";
export { type BookingDetails, BookingState, type FlightJourneyItem } from "./BookingDetails";
export type { BookingJourney, BookingLeg, BookingSegment } from "./BookingJourney";
export { type BookingPax, Salutation } from "./BookingPax";
export { type BookingRetrieval, isBookingRetrieval } from "./BookingRetrieval";
export type { BookingSummary } from "./BookingSummary";
export { type BookingHistoryState, bookingHistorySlice } from "./bookingHistorySlice";
export {
  selectAllBookings,
  selectArchivedBookings,
  selectUpcomingBookings,
} from "./bookingListSelectors";
export {
  makeSelectBookingByRef,
  selectBookingAndPassengersByRef,
  selectPassengerByBookingRefAndPaxIndex,
  selectPassengersByBookingRef,
} from "./bookingSelectors";
export { type BookingsState, bookingsSlice } from "./bookingsSlice";
export { getCheckInTimeWindow, inCheckInTimeWindow, legCanCheckIn } from "./checkInWindow";
export { type ContactDetail, didEnterContactDetails, getContactDetail } from "./contactDetails";
export { DOTOperationalState } from "./DOTOperationalState";
export { fetchBooking } from "./fetchBooking";
export { fetchBookings } from "./fetchBookings";
export { fetchCheckInSummary } from "./fetchCheckInSummary";
export { getBookingAlphaNumericRef } from "./getBookingAlphaNumericRef";
export { getBookingPassengers } from "./getBookingPassengers";
export { getDurationUntilNextDeparture } from "./getDurationUntilNextDeparture";
export { getLegByFlightNumber } from "./getLegByFlightNumber";
export { getLegID } from "./getLegID";
export { getLegsFromBooking } from "./getLegsFromBooking";
export { isBookingPresent } from "./isBookingPresent";
export { isLanded } from "./isLanded";
export { isLegCheckInSummary, type LegCheckInSummary } from "./LegCheckInSummary";
export { getNextLeg } from "./nextDeparture";
export { refreshCheckInStatusOfBooking } from "./refreshCheckInStatusOfBooking";
export { refreshData } from "./refreshData";
export { removeArchivedBooking } from "./removeArchivedBooking";
export { removeBooking } from "./removeBooking";
export { removeBookingWithUnmatchedFilekeyInJwt } from "./removeBookingWithUnmatchedFilekeyInJwt";
export {
  selectBookingsWithoutCheckInStatus,
  someSegmentInBookingHasAnyCheckInStatus,
} from "./selectBookingsWithoutCheckInStatus";
export { selectCheckInSummaryByLeg } from "./selectCheckInSummaryByLeg";
export {
  makeSelectUpcomingBookingSummary,
  selectCurrentLeg,
  selectUpcomingBooking,
} from "./selectUpcomingBooking";
export { summariseBooking } from "./summariseBooking";
export { useBooking } from "./useBooking";

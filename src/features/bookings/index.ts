export { addBoardingPassesToStore } from "./addBoardingPassesToStore";
export { type BookingHistoryState, bookingHistorySlice } from "./bookingHistorySlice";
export { selectAllBookings } from "./bookingListSelectors";
export { type BookingsState, bookingsSlice } from "./bookingsSlice";
export { fetchBooking } from "./fetchBooking";
export { fetchBookings } from "./fetchBookings";
export { fetchChangedBookings } from "./fetchChangedBookings";
export { fetchCheckInSummary } from "./fetchCheckInSummary";
export { getCheckInTimeWindow, legCanCheckIn } from "./flight-rules/checkInWindow";
export { getDurationUntilNextDeparture } from "./flight-rules/getDurationUntilNextDeparture";
export { getLegByFlightNumber } from "./flight-rules/getLegByFlightNumber";
export { getLegID } from "./flight-rules/getLegID";
export { getLegsFromBooking } from "./flight-rules/getLegsFromBooking";
export { isFlightCancelled } from "./flight-rules/isFlightCancelled";
export { isLanded } from "./flight-rules/isLanded";
export { isWithinApisCheckRange } from "./flight-rules/isWithinApisCheckRange";
export { getNextLeg } from "./flight-rules/nextDeparture";
export { logBookingFailure } from "./loading/logBookingFailure";
export { type BookingDetails, BookingState } from "./records/BookingDetails";
export type { BookingJourney, BookingLeg, BookingSegment } from "./records/BookingJourney";
export { BookingLoadErrorMessage, isBookingLoadError } from "./records/BookingLoadError";
export { type BookingPax, Salutation } from "./records/BookingPax";
export { type BookingRetrieval, readBookingRetrieval } from "./records/BookingRetrieval";
export { DOTOperationalState } from "./records/DOTOperationalState";
export {
  getBookingAlphaNumericRef,
  getReservationCodes,
} from "./records/getBookingAlphaNumericRef";
export { getBookingPassengers } from "./records/getBookingPassengers";
export { getDepartureDateString, getFlightJourneys } from "./records/getFlightJourneys";
export { isBookingPresent } from "./records/isBookingPresent";
export { isBookingStored } from "./records/isBookingStored";
export { readLegCheckInSummary } from "./records/LegCheckInSummary";
export { ResponseCode } from "./records/ResponseCode";
export { refusals } from "./records/refusals";
export { refreshData } from "./refreshData";
export { rememberGates } from "./rememberGates";
export { removeBooking } from "./removeBooking";
export { removeBookingWithUnmatchedFilekeyInJwt } from "./removeBookingWithUnmatchedFilekeyInJwt";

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
export { summariseBooking } from "./flight-rules/summariseBooking";
export {
  type ContactDetail,
  didEnterContactDetails,
  getContactDetail,
} from "./records/contactDetails";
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
export { useBooking } from "./useBooking";

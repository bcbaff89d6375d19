export { selectArchivedRecords, selectUpcomingBookings } from "./bookingListSelectors";
export {
  makeSelectBookingByRef,
  selectBookingAndPassengersByRef,
  selectPassengerByBookingRefAndPaxIndex,
} from "./bookingSelectors";
export { DestinationImage } from "./detail/DestinationImage";
export { FlightInfoComponent } from "./detail/FlightInfoComponent";
export { findFlightOfPass, getPassDate } from "./flight-rules/findFlightOfPass";
export { getLatestGate } from "./flight-rules/getLatestGate";
export { isCheckInSummaryDue } from "./flight-rules/isCheckInSummaryDue";
export { isSegmentCancelled } from "./flight-rules/isFlightCancelled";
export { getNextJourney } from "./flight-rules/nextDeparture";
export { summariseBooking } from "./flight-rules/summariseBooking";
export { PlaneTeaser } from "./new-plane/PlaneTeaser";
export { didEnterContactDetails, getContactDetail } from "./records/contactDetails";
export { getFlightName } from "./records/getFlightName";
export { getPassengerName, isSameName } from "./records/getPassengerName";
export { takeOwnPassengers } from "./records/takeOwnPassengers";
export { selectCheckInSummaryByLeg } from "./selectCheckInSummaryByLeg";
export {
  makeSelectUpcomingBookingSummary,
  selectCurrentLeg,
  selectUpcomingBooking,
} from "./selectUpcomingBooking";
export { askBeforeRemoval } from "./travel/askBeforeRemoval";
export { BookingOptions } from "./travel/BookingOptions";
export { describeCancelled } from "./travel/describeCancelled";
export { useBooking } from "./useBooking";

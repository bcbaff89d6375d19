export type { BookingDetails, BookingState, FlightJourneyItem } from "./BookingDetails";
export type { BookingJourney, BookingLeg, BookingSegment } from "./BookingJourney";
export type { BookingPax } from "./BookingPax";
export { type BookingRetrieval, isBookingRetrieval } from "./BookingRetrieval";
export { type BookingHistoryState, bookingHistorySlice } from "./bookingHistorySlice";
export { type BookingsState, bookingsSlice } from "./bookingsSlice";
export { isLegCheckInSummary, type LegCheckInSummary } from "./LegCheckInSummary";

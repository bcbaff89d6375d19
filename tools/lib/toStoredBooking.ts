import { describeBooking } from "../../sandbox/services/bookings/describeBooking";
import { type Trip, toTripOffer } from "../../sandbox/trips";
import type { BookingRetrieval } from "../../src/features/bookings/records/BookingRetrieval";
import { getBookingPassengers } from "../../src/features/bookings/records/getBookingPassengers";

type Language = Parameters<typeof describeBooking>[1];

/** A trip as the app keeps it while check-in hasn't told anything; the refresh at each start adds that. */
export const toStoredBooking = (
  trip: Trip,
  language: Language = "en",
  now = new Date(),
): BookingRetrieval => {
  const bookingDetails = describeBooking(trip, language);
  const { lastName: surname, departureDate: flightDate } = toTripOffer(trip);
  return {
    surname,
    bookingRef: trip.bookingCode,
    flightDate,
    bookingDetails: { ...bookingDetails, paxes: getBookingPassengers(bookingDetails) },
    _lastUpdated: now.toISOString(),
  };
};

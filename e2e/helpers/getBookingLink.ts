import type { TripOffer } from "../../sandbox";

type Booking = Pick<TripOffer, "bookingCode" | "lastName" | "departureDate">;

/** The address that opens the app with a link to a booking, as a message from the airline holds it. */
export const getBookingLink = (
  { bookingCode, lastName, departureDate }: Booking,
  host = "addBooking",
) => {
  const values = { bookingRef: bookingCode, lastName, deptDate: departureDate };
  return `/?link=${encodeURIComponent(`skarvo://${host}?${new URLSearchParams(values)}`)}`;
};

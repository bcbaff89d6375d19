/*
 * Builds the contact request of a booking from its passengers, one item for each and in their
 * order.
 */
import type { BookingPax } from "@/features/bookings";
import { getContactDetail } from "@/features/bookings/shared";
import type { ApisContactRequest } from "./ApisContactRequest";

interface PassengerContacts {
  pax: readonly BookingPax[];
  bookingRef: string;
  /** "yyyy-MM-dd" */
  deptDate: string;
  /**
   * One answer for the whole booking: it is copied to every passenger, and is false if left out.
   */
  specificationRefused?: boolean;
}

/** Everybody on the booking, with the contact details that the airline has already. */
export const transformPassengerToContactDetailsList = ({
  pax,
  bookingRef,
  deptDate,
  specificationRefused = false,
}: PassengerContacts): ApisContactRequest => ({
  bookingReference: { reference: bookingRef },
  departureDate: deptDate,
  detailsList: pax.map((passenger, paxIndex) => {
    const { email, phone, firstName, lastName } = getContactDetail(passenger);
    // The index is the place in pax, so the list must be complete and in the booking's order.
    return { email, phone, specificationRefused, paxRef: { paxIndex }, firstName, lastName };
  }),
});

import { useState } from "react";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { type BookingRetrieval, getBookingAlphaNumericRef } from "@/features/bookings";
import { useBooking } from "@/features/bookings/shared";
import { getCurrentLocaleInfo } from "@/i18n/locales";

interface CheckInPage {
  address: string;
  /** The reservation code, by which the page and the boarding passes know the booking. */
  alphaNumericRef: string;
}

const findCheckInPage = (booking: BookingRetrieval | undefined): CheckInPage | undefined => {
  const alphaNumericRef = getBookingAlphaNumericRef(booking?.bookingDetails);
  const template = getConfigValue(ConfigValues.LINK_OCI);
  if (!booking?.surname || !alphaNumericRef || !template) return undefined;

  const address = template
    .replace("<surname>", encodeURIComponent(booking.surname))
    .replace("<id>", encodeURIComponent(alphaNumericRef))
    .replace(/<(market|lang)>/, getCurrentLocaleInfo().market);
  return { address, alphaNumericRef };
};

/**
 * The airline's check-in page for a booking. Once found it stays: a refresh of the booking or of the
 * configuration mustn't load the page anew while somebody fills it in.
 */
export const useCheckInPage = (bookingRef: string): CheckInPage | undefined => {
  const booking = useBooking(bookingRef);
  useRemoteConfigVersion();
  const [found, setFound] = useState({ bookingRef, page: findCheckInPage(booking) });
  if (found.page && found.bookingRef === bookingRef) return found.page;

  const page = findCheckInPage(booking);
  if (page || found.page) setFound({ bookingRef, page });
  return page;
};

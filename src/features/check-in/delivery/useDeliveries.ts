/*
 * Joins the stored booking with the caller's fallbacks into one search and hands out its result,
 * its cache control and the tracking data. The stored booking is read first, because both the
 * search and the tracking data are built from it; when it changes, the search parameters change
 * with it.
 */
import { DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { useBooking } from "@/features/bookings/shared";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { forgetSearches } from "./forgetSearches";
import { getTrackingData } from "./getTrackingData";

/**
 * In milliseconds: a screen that opens within ten seconds of an answer shows it without asking
 * again.
 */
const STALE_TIME = 10_000;

interface DeliverySearch {
  /** Booking number or reservation code. */
  bookingRef: string;
  /** Used where the stored booking has no value, or none is stored. */
  fallbackSurname?: string;
  fallbackDepartureDate?: string;
}

/** Finds the check-in service's record of a booking. */
export function useDeliveries({
  bookingRef,
  fallbackSurname,
  fallbackDepartureDate,
}: DeliverySearch) {
  const booking = useBooking(bookingRef);
  // An empty stored date must fall back too, which `??` wouldn't do; the surname below follows the
  // same rule.
  const departure = booking?.flightDate || fallbackDepartureDate;
  const query = useQueryWithExtensions(
    deliveryHooks,
    "getDeliveries",
    {
      queries: {
        recordLocator: bookingRef,
        lastNames: booking?.surname || fallbackSurname || "",
        departureDate: getFormattedDateWithoutTimezone(departure, DATE_FORMAT),
        checkAcceptanceCriteria: true,
      },
    },
    { staleTime: STALE_TIME },
  );

  return {
    delivery: query.data,
    isLoading: query.isLoading,
    isManuallyRefetching: query.isManuallyRefetching,
    manuallyRefetch: query.manuallyRefetch,
    errorCode: query.errorCode,
    error: query.error ?? undefined,
    clearCache: () => forgetSearches(query.key),
    trackingData: getTrackingData(bookingRef, booking),
  };
}

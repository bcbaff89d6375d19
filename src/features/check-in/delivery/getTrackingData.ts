/*
 * Flattens a booking into the texts that an analytics event carries. The booking's fields are
 * spread over the default ones, and every step into the booking is optional, so an event can be
 * built before the booking is there.
 */
import { DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import type { BookingRetrieval } from "@/features/bookings";
import { getDefaultTrackingData } from "@/ui/components/tracking";

/** What the check-in's analytics events tell about the booking; a missing value is an empty text. */
export function getTrackingData(bookingRef: string, booking: BookingRetrieval | undefined) {
  const details = booking?.bookingDetails;
  const item = details?.items.find(({ itemType }) => itemType === "FlightJourneyItem");
  // Only the first journey of the first flight item is told; further ones are left out.
  const journey = item?.flightJourneys?.[0];
  // The booking's own number may be among the references: with "123" as `bookingRef` and the
  // references "123" and "ABC", this finds "ABC".
  const otherReference = journey?.bookingRefs?.find(
    ({ reference }) => reference && reference !== bookingRef,
  );

  return {
    ...getDefaultTrackingData(),
    booking_id: bookingRef,
    booking_pnr: otherReference?.reference ?? "",
    booking_ob_date: getFormattedDateWithoutTimezone(booking?.flightDate, DATE_FORMAT),
    booking_to: details?.reference?.tourOperator ?? "",
    booking_origin: journey?.origin ?? "",
    booking_destination: journey?.destination ?? "",
    booking_haul: journey?.haulClass ?? "",
    booking_flight_type: journey?.flightType ?? "",
    booking_carrier: journey?.carrier ?? "",
    booking_compartment: journey?.compartment ?? "",
    tariff: item?.tariff ?? "",
  };
}

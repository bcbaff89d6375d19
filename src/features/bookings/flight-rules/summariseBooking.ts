/*
 * Condenses a booking into the summary shown for it. The outer route is that of the first journey,
 * while carrier, flight number and check-in marks belong to the next segment to fly. That segment
 * is chosen among those not yet departed, and most fields are then laid out twice: once for the
 * booking, once for nextSegmentToFly.
 */
import { getAirportName } from "@/i18n/airportNames";
import { i18n } from "@/i18n/i18n";
import { type BookingDetails, BookingState } from "../records/BookingDetails";
import type { BookingJourney, BookingLeg, BookingSegment } from "../records/BookingJourney";
import type { BookingSummary } from "../records/BookingSummary";
import { getBookingAlphaNumericRef } from "../records/getBookingAlphaNumericRef";
import { getFlightJourneys, getFlightSegments } from "../records/getFlightJourneys";
import { getCarrier } from "../records/getFlightName";
import { getCheckInTimeWindow } from "./checkInWindow";
import { getExpectedSegmentDeparture } from "./expectedTimes";
import { toInstant, wholeHoursUntil } from "./instants";
import { isSegmentCancelled } from "./isFlightCancelled";
import { isWithinApisCheckRange } from "./isWithinApisCheckRange";

const FLIGHT_DETAILS_HOURS = 48;

/**
 * Typed wider than the states it holds, so that includes accepts a booking state that is null or
 * undefined.
 */
const pendingStates: readonly (string | null | undefined)[] = [
  BookingState.REVISION_REQUIRED,
  BookingState.PENDING,
  BookingState.SYNCHRONIZATION_PENDING,
];

/**
 * Cancelled segments stay in, and the order is that of the booking, not of departure.
 */
const getSegmentsAhead = (booking: BookingDetails, now: Date) =>
  getFlightSegments(booking).filter(
    (segment) => getExpectedSegmentDeparture(segment) >= now.getTime(),
  );

/**
 * Uses || rather than ??, so an empty text gives way to the airport code as well.
 */
const getRoute = (section: BookingJourney | BookingSegment) => ({
  departure: section.departure,
  origin: section.origin,
  originText: section.originText || section.origin,
  destination: section.destination,
  destinationText: section.destinationText || section.destination,
  arrival: section.arrival,
});

export function summariseBooking(
  booking: BookingDetails | undefined,
  currentLeg?: BookingLeg,
  now = new Date(),
): BookingSummary | undefined {
  const journeys = getFlightJourneys(booking);
  const [journey] = journeys;
  // Without a journey there is no route to tell, so such a booking has no summary.
  if (!booking || !journey) return undefined;

  const segmentsAhead = getSegmentsAhead(booking, now);
  const [firstAhead] = segmentsAhead;
  // A cancelled segment is taken only when all those ahead are cancelled. With nothing ahead this
  // is undefined, and the fields below fall back to empty values or to the first journey.
  const nextSegment = segmentsAhead.find((segment) => !isSegmentCancelled(segment)) ?? firstAhead;
  // Departures in the past give negative hours and so are within any of these limits.
  const isWithinHours = (departure: string, hours: number) =>
    wholeHoursUntil(toInstant(departure), now) <= hours;

  const bookingRef = booking.reference.reference;
  // These values go into both levels. The ranges for passenger information and passes therefore
  // follow the first journey's departure, even inside nextSegmentToFly.
  const shared = {
    bookingRef,
    alphaNumericRef: getBookingAlphaNumericRef(booking) || bookingRef,
    withinFlightDetailsRange:
      currentLeg !== undefined && isWithinHours(currentLeg.departure, FLIGHT_DETAILS_HOURS),
    withinApisCheckRange: isWithinApisCheckRange(journey.departure, now),
    withinBoardingPassAvailable: isWithinHours(journey.departure, getCheckInTimeWindow()),
    carrier: getCarrier(nextSegment ?? {}),
    flightNumber: nextSegment?.flightNumber ?? "",
    _canCheckIn: nextSegment?._canCheckIn ?? undefined,
    _checkedIn: nextSegment?._checkedIn ?? undefined,
  };

  // Order matters: the two texts after getRoute replace its fallback to the bare code with the
  // airport's name. routeAhead takes the first segment ahead even if it is cancelled.
  return {
    ...shared,
    ...getRoute(journey),
    originText: journey.originText || getAirportName(i18n.t, journey.origin),
    destinationText: journey.destinationText || getAirportName(i18n.t, journey.destination),
    pendingForRebooking: pendingStates.includes(booking.bookingState),
    isCancelled: Boolean(booking.isCancelled),
    routeAhead: getRoute(firstAhead ?? journey),
    nextSegmentToFly: {
      ...shared,
      ...getRoute(nextSegment ?? journey),
      estimatedDepartureTime: nextSegment?.legs[0]?.estimatedDepartureTime,
      pendingForRebooking: false,
      isCancelled: nextSegment && isSegmentCancelled(nextSegment),
    },
  };
}

/*
 * Turns a trip of the sandbox into the record that the booking service would answer with. A
 * journey becomes segments, one for each flight, and a segment becomes the legs between its stops;
 * the same helpers describe route and flight at the different levels. Times and states come from
 * the clock at the moment of the call, so the same trip can read differently later. The passengers
 * are described elsewhere and joined to the segments by segment id.
 */
import type { BookingDetails } from "../../../src/features/bookings/records/BookingDetails";
import type {
  BookingJourney,
  BookingLeg,
  BookingSegment,
} from "../../../src/features/bookings/records/BookingJourney";
import type { DOTOperationalState } from "../../../src/features/bookings/records/DOTOperationalState";
import { findText, type TextLanguage } from "../../texts";
import {
  type Flight,
  getExpectedTimes,
  getGate,
  getMinutes,
  getTerminal,
  listLegs,
  type Trip,
  toTripOffer,
} from "../../trips";
import { describePassengers } from "./describePassengers";
import { getSegmentId } from "./getSegmentId";
import { createToken } from "./token";

/**
 * A flight of exactly six hours still counts as short, since the comparison asks for more.
 */
const LONG_HAUL_MINUTES = 360;

/**
 * The offset from UTC in minutes: the first 19 characters are the local time without its offset,
 * read again as UTC. For 10:00:00+02:00, which is 08:00 UTC, the distance to 10:00 UTC is 120.
 */
const getOffset = (time: string) => getMinutes(time, `${time.slice(0, 19)}Z`);

/**
 * Serves a whole journey as well as a single flight, which is then passed as both first and last.
 * The carrier is that of the first flight.
 */
const describeRoute = (first: Flight, last: Flight, language: TextLanguage) => ({
  origin: first.origin,
  originText: findText(language, `airports/${first.origin}`),
  destination: last.destination,
  destinationText: findText(language, `airports/${last.destination}`),
  departure: first.departure,
  arrival: last.arrival,
  carrier: first.carrier,
});

/**
 * The time shift is the arrival's offset less the departure's: from +02:00 to -04:00 it is -240 -
 * 120 = -360 minutes.
 */
const describeFlight = (flight: Flight, language: TextLanguage) => ({
  ...describeRoute(flight, flight, language),
  flightNumber: flight.flightNumber,
  operatingCarrier: flight.operatingCarrier,
  aircraft: flight.aircraft,
  flightDuration: getMinutes(flight.departure, flight.arrival),
  timeShift: getOffset(flight.arrival) - getOffset(flight.departure),
});

const getOperationalState = (leg: Flight): DOTOperationalState => {
  const { departure, arrival } = getExpectedTimes(leg);
  // The order matters. A cancelled leg stays cancelled whatever the clock says, and arrival is
  // asked before departure, because a leg that has landed has also departed. A delay shows only
  // while the leg is still on the ground.
  if (leg.isCancelled) return "CNL";
  if (new Date(arrival) < new Date()) return "ARR";
  if (new Date(departure) < new Date()) return "DEP";
  return leg.delay ? "ETD" : "SKD";
};

const describeEstimates = (leg: Flight): Partial<BookingLeg> => {
  const { departure, arrival } = getExpectedTimes(leg);
  // Without a delay the fields are left out altogether, as the spread of an empty object adds
  // nothing.
  return leg.delay ? { estimatedDepartureTime: departure, estimatedArrivalTime: arrival } : {};
};

const describeSegment = (
  flight: Flight,
  segmentId: string,
  language: TextLanguage,
): BookingSegment => ({
  ...describeFlight(flight, language),
  segmentId,
  departureTerminal: getTerminal(flight),
  compartmentProductText: findText(language, `compartments/${flight.cabin}`),
  legs: listLegs(flight).map((leg) => ({
    ...describeFlight(leg, language),
    operatingFlightNumber: leg.operatingFlightNumber,
    ...describeEstimates(leg),
    isCancelled: Boolean(leg.isCancelled),
    operationalState: getOperationalState(leg),
    legDOTStatus: { gate: getGate(leg), gateInfo: "" },
  })),
});

const describeJourney = (
  flights: Flight[],
  journeyIndex: number,
  { recordLocator }: Trip,
  language: TextLanguage,
): BookingJourney[] => {
  const [first, last] = [flights[0], flights.at(-1)];
  // An empty journey yields an empty list, which flatMap in describeBooking drops. The other
  // journeys keep their index, so their segment ids still match those of the passengers.
  if (!first || !last) return [];
  // One long flight is enough to make the whole journey long haul.
  const isLongHaul = flights.some(
    (one) => getMinutes(one.departure, one.arrival) > LONG_HAUL_MINUTES,
  );
  return [
    {
      ...describeRoute(first, last, language),
      compartment: first.cabin,
      haulClass: isLongHaul ? "LONG" : "SHORT",
      flightType: "SCHEDULED",
      bookingRefs: [{ reference: recordLocator, tourOperator: "AMA" }],
      segments: flights.map((flight, index) =>
        describeSegment(flight, getSegmentId(journeyIndex, index), language),
      ),
    },
  ];
};

/** A trip in the booking service's own form. */
export const describeBooking = (trip: Trip, language: TextLanguage): BookingDetails => {
  const {
    bookingCode: reference,
    recordLocator,
    tourOperator,
    journeys,
    bookingState = "OK",
  } = trip;
  // The lookup by code, name and day compares with the departure date from this same function, so
  // the booking shows the day it is found by.
  const { lastName, departureDate: departure } = toTripOffer(trip);
  const paxes = describePassengers(trip, language);
  // The booking date is set 60 days before departure, in milliseconds. The item's paxDetails hold
  // just the details with journeys; seats, extras and contact data are found under paxes.
  return {
    reference: { reference, departure, lastName, ...(tourOperator && { tourOperator }) },
    bookingState,
    isCancelled: false,
    jws: createToken(recordLocator),
    bookingDate: new Date(new Date(departure).getTime() - 60 * 86_400_000).toISOString(),
    items: [
      {
        itemType: "FlightJourneyItem",
        tariff: "COR",
        flightJourneys: journeys.flatMap((flights, index) =>
          describeJourney(flights, index, trip, language),
        ),
        paxDetails: paxes.flatMap(({ itemDetails }) =>
          (itemDetails ?? []).filter((detail) => detail.journeyDetails),
        ),
      },
    ],
    paxes,
  };
};

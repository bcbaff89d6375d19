/*
 * Translates a journey of the sandbox into the delivery service's nested records of flight,
 * segments and legs. Segments and legs share one description, and their ids grow from the
 * journey's: J0, J0S1, J0S1L0. Own flights and those of partners end up in separate lists, while
 * times and durations of the journey span both.
 */
import type {
  FlightLeg,
  FlightSegment,
  Flight as JourneyRecord,
} from "../../../src/services/backend/delivery/flightRecords";
import {
  type Flight,
  getExpectedTimes,
  getMinutes,
  isCheckInOpen,
  isOwnFlight,
  listLegs,
  type Trip,
} from "../../trips";

/**
 * Keeps date and time to the second and drops any offset behind them, so the result is no longer
 * fit for working out durations.
 */
const toLocalTime = (time: string) => time.slice(0, 19);
/**
 * Minutes aren't turned into hours: 95 gives PT95M.
 */
const toDuration = (minutes: number) => `PT${minutes}M`;

const describeLeg = (flight: Flight, id: string): FlightLeg => {
  const expected = getExpectedTimes(flight);
  return {
    id,
    carrierId: flight.carrier,
    flightNumber: flight.flightNumber,
    operatingCarrierId: flight.operatingCarrier,
    operatingFlightNumber: flight.operatingFlightNumber,
    originId: flight.origin,
    destinationId: flight.destination,
    departure: toLocalTime(flight.departure),
    arrival: toLocalTime(flight.arrival),
    estimatedDeparture: toLocalTime(expected.departure),
    estimatedArrival: toLocalTime(expected.arrival),
    aircraft: flight.aircraft,
    mainLeg: true,
  };
};

/**
 * An open check-in is asked for first. Otherwise the time of departure tells whether it is over or
 * still to come.
 */
const getAcceptanceStatus = (flight: Flight): FlightSegment["acceptanceStatus"] => {
  if (isCheckInOpen(flight)) return "OPEN";
  return new Date(flight.departure) < new Date() ? "FINALISED" : "NOT_OPEN";
};

const getFlightType = (flights: Flight[]) => {
  // Changing flights outweighs a stop: two flights are CONNECTING even if one of them lands on the
  // way.
  if (flights.length > 1) return "CONNECTING";
  return flights[0]?.stop ? "DIRECT" : "NON_STOP";
};

/** A journey is one flight to this service, and its flights are that one's segments. */
export const describeJourney = (
  flights: Flight[],
  id: string,
  { recordLocator }: Trip,
): JourneyRecord[] => {
  const [first, last] = [flights[0], flights.at(-1)];
  // A journey without flights yields an empty list, which vanishes when the caller flattens the
  // results.
  if (!first || !last) return [];
  const segments = flights.map((flight, index) => {
    // The mark for a main leg belongs to legs only and is taken off here.
    const { mainLeg, ...segment } = describeLeg(flight, `${id}S${index}`);
    const record: FlightSegment = {
      ...segment,
      acceptanceStatus: getAcceptanceStatus(flight),
      segmentIndex: index,
      segmentsTotal: flights.length,
      totalDuration: toDuration(getMinutes(flight.departure, flight.arrival)),
      airlineRecordLocator: flight.partnerRecordLocator ?? recordLocator,
      legs: listLegs(flight).map((leg, place) => describeLeg(leg, `${id}S${index}L${place}`)),
    };
    // Ownership is kept beside the record, as it sorts the segments below but isn't part of the
    // answer.
    return { record, isOwn: isOwnFlight(flight) };
  });
  const total = getMinutes(first.departure, last.arrival);
  // A stop within one flight counts as transport, only the time between flights as stopover.
  // Flights of 90 and 120 minutes in a journey of 300 leave a stopover of 90.
  const inTheAir = flights.reduce(
    (sum, { departure, arrival }) => sum + getMinutes(departure, arrival),
    0,
  );
  return [
    {
      id,
      carrierId: first.carrier,
      flightNumber: first.flightNumber,
      operatingCarrierId: first.operatingCarrier,
      operatingFlightNumber: first.operatingFlightNumber,
      originId: first.origin,
      destinationId: last.destination,
      departure: toLocalTime(first.departure),
      arrival: toLocalTime(last.arrival),
      totalDuration: toDuration(total),
      transportDuration: toDuration(inTheAir),
      stopoverDuration: toDuration(total - inTheAir),
      flightType: getFlightType(flights),
      deliverableSegments: segments.filter(({ isOwn }) => isOwn).map(({ record }) => record),
      undeliverableSegments: segments.filter(({ isOwn }) => !isOwn).map(({ record }) => record),
    },
  ];
};

import { getExpectedTimes, getMinutes } from "./flightFacts";
import type { Flight, Trip } from "./Trip";

const MINUTES_BEFORE_DEPARTURE = 24 * 60;

/** Others check their passengers in themselves. */
export const isOwnFlight = ({ operatingCarrier }: Flight) => operatingCarrier === "QV";

/** Open for the airline's own flights from a day before their scheduled departure until they leave. */
export const isCheckInOpen = (flight: Flight) => {
  const now = new Date().toISOString();
  return (
    isOwnFlight(flight) &&
    !flight.isCancelled &&
    getMinutes(now, getExpectedTimes(flight).departure) >= 0 &&
    getMinutes(now, flight.departure) <= MINUTES_BEFORE_DEPARTURE
  );
};

export const getOpenFlights = ({ journeys, isCheckInClosed }: Trip) =>
  isCheckInClosed ? [] : journeys.flat().filter(isCheckInOpen);

/**
 * Marks passengers, named by their places in the trip's list, as checked in, on every flight whose
 * check-in is open unless others are given. Whoever is checked in already stays so.
 */
export const checkIn = (trip: Trip, passengers: number[], flights = getOpenFlights(trip)) => {
  for (const flight of flights) {
    flight.checkedIn = [...new Set([...flight.checkedIn, ...passengers])].sort((a, b) => a - b);
  }
};

import { getMinutes } from "./flightFacts";
import type { Flight, Trip } from "./Trip";

const MINUTES_BEFORE_DEPARTURE = 24 * 60;

/** Others check their passengers in themselves. */
export const isOwnFlight = ({ operatingCarrier }: Flight) => operatingCarrier === "QV";

/** Open for the airline's own flights of the next day. */
export const isCheckInOpen = (flight: Flight) => {
  const minutes = getMinutes(new Date().toISOString(), flight.departure);
  return (
    isOwnFlight(flight) &&
    !flight.isCancelled &&
    minutes >= 0 &&
    minutes <= MINUTES_BEFORE_DEPARTURE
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

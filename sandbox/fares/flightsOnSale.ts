/*
 * Turns the connections of the timetable into flights that can be bought, with seats, cabins and
 * limits on who may buy. No offer is stored: an id carries route and day, so looking one up lists
 * that day again and compares the ids.
 */
import { isOnSale, listConnections } from "../timetable";
import type { Flight } from "../trips";
import { findPeculiarities } from "./peculiarities";

/** One or two connecting flights that are sold together. */
export interface FlightOnSale {
  id: string;
  flights: [Flight, ...Flight[]];
  origin: string;
  destination: string;
  departure: string;
  arrival: string;
  freeSeats: number;
  seatsByTariff: Record<string, number>;
  compartments: string[];
  hasAdultFares: boolean;
  adultTariffs: string[];
}

const allCompartments = ["ECONOMY", "PREMIUM", "BUSINESS"];

const describe = (flights: Flight[]) => {
  const [first] = flights;
  const last = flights.at(-1);
  if (!first || !last) throw new Error("A connection without flights");
  const { origin, departure } = first;
  const { destination, arrival } = last;
  const names = flights.map(({ carrier, flightNumber }) => carrier + flightNumber);
  return {
    id: [origin, destination, departure.slice(0, 10), ...names].join("-"),
    flights: [first, ...flights.slice(1)] as FlightOnSale["flights"],
    origin,
    destination,
    departure,
    arrival,
  };
};

/** What can be bought from one airport to another on a day ("yyyy-MM-dd"), by departure. */
export const listFlightsOnSale = (
  origin: string,
  destination: string,
  departureDate: string,
): FlightOnSale[] => {
  if (!isOnSale(departureDate)) return [];
  return listConnections({ origin, destination, departureDate })
    .map((flights, place) => {
      // The place is the index among all connections of the day, taken before sold-out ones are
      // filtered, so it doesn't shift.
      const { missingCompartments = [], ...peculiarities } = findPeculiarities(
        `${origin}-${destination}`,
        departureDate,
        place,
      );
      // Peculiarities come last to replace the defaults: the first flight on FRA-AGP has 1 free
      // seat instead of 9.
      return {
        ...describe(flights),
        freeSeats: 9,
        seatsByTariff: {},
        compartments: allCompartments.filter((id) => !missingCompartments.includes(id)),
        hasAdultFares: true,
        adultTariffs: [],
        ...peculiarities,
      };
    })
    .filter(({ freeSeats }) => freeSeats > 0);
};

export const findFlightOnSale = (flightId: string): FlightOnSale | undefined => {
  // From "FRA-PMI-2030-05-01-QV12" it reads FRA, PMI and 2030-05-01. An id of another shape leaves
  // all three undefined.
  const [, origin, destination, day] =
    /^([A-Z]{3})-([A-Z]{3})-(\d{4}-\d{2}-\d{2})-/.exec(flightId) ?? [];
  if (!origin || !destination || !day) return undefined;
  // An id of the right shape still gives undefined if that flight isn't sold on the day.
  return listFlightsOnSale(origin, destination, day).find(({ id }) => id === flightId);
};

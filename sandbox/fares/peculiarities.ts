import { getDay, parseISO } from "date-fns";

interface Peculiarities {
  freeSeats?: number;
  /** Seats that are left at a tariff where they are fewer than the flight has. */
  seatsByTariff?: Record<string, number>;
  missingCompartments?: string[];
  hasAdultFares?: boolean;
  /** Tariffs that children and infants can't buy. */
  adultTariffs?: string[];
}

interface PeculiarFlight extends Peculiarities {
  route: `${string}-${string}`;
  /** From 0 for Sunday to 6 for Saturday; every day without one. */
  weekday?: number;
  /** Which of the day's flights, from 0; all without one. */
  place?: number;
}

/** Flights that aren't sold like all others, so that people can see what the app makes of them. */
const peculiarFlights: PeculiarFlight[] = [
  { route: "DUS-IBZ", weekday: 3, freeSeats: 0 },
  { route: "FRA-AGP", place: 0, freeSeats: 1 },
  { route: "FRA-AGP", place: 1, freeSeats: 4 },
  { route: "FRA-FAO", place: 0, missingCompartments: ["PREMIUM"] },
  { route: "FRA-FAO", place: 1, missingCompartments: ["ECONOMY"] },
  { route: "FRA-JTR", place: 0, adultTariffs: ["LM"], seatsByTariff: { LM: 8 } },
  { route: "FRA-JTR", place: 1, hasAdultFares: false },
];

export const findPeculiarities = (route: string, day: string, place: number): Peculiarities => {
  const found = peculiarFlights.find(
    (flight) =>
      flight.route === route &&
      (flight.weekday === undefined || flight.weekday === getDay(parseISO(day))) &&
      (flight.place === undefined || flight.place === place),
  );
  const { route: _, weekday: __, place: ___, ...peculiarities } = found ?? { route };
  return peculiarities;
};

import { getSeat } from "./flightFacts";
import type { Flight, Trip } from "./Trip";

const FIRST_ROW = 8;
const LAST_ROW = 32;
const letters = ["A", "B", "C", "D", "E", "F"];

/** The cabin from front to back. */
export const listSeatRows = () =>
  Array.from({ length: LAST_ROW - FIRST_ROW + 1 }, (_, index) =>
    letters.map((letter) => `${FIRST_ROW + index}${letter}`),
  );

/** A good third of the seats, scattered, and the same ones each time. */
const isTakenByOthers = ({ flightNumber }: Flight, seat: string) => {
  const sum = Number.parseInt(seat, 36) + Number(flightNumber);
  return (sum * sum) % 97 < 36;
};

/** The trip's own passengers keep each other from the seats that they would get at the check-in. */
export const isSeatFree = ({ passengers }: Trip, flight: Flight, seat: string) =>
  listSeatRows().flat().includes(seat) &&
  !isTakenByOthers(flight, seat) &&
  !passengers.some((_, place) => getSeat(flight, place) === seat);

/** Everybody has a seat on the way out; the way back is still to be chosen. */
export const findReservedSeat = ({ passengers, journeys }: Trip, place: number, flight: Flight) => {
  if (passengers[place]?.salutation === "INF") return undefined;
  const isOutbound = journeys[0]?.includes(flight);
  return isOutbound || flight.seats[place] ? getSeat(flight, place) : undefined;
};

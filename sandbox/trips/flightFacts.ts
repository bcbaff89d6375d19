import type { Flight } from "./Trip";

/** Facts that every service tells alike, worked out from the flight itself. */
const toNumber = ({ flightNumber }: Flight) => Number(flightNumber);

export const getGate = (flight: Flight) => `B${10 + (toNumber(flight) % 50)}`;
export const getTerminal = (flight: Flight) => String(1 + (toNumber(flight) % 2));
export const getSeat = (flight: Flight, passengerIndex: number) =>
  `${8 + (toNumber(flight) % 20)}${"ABCDEF"[passengerIndex % 6]}`;
export const getBagTag = (flight: Flight, passengerIndex: number) =>
  `0999${String(toNumber(flight) * 100 + passengerIndex).padStart(6, "0")}`;

/** Minutes between two moments. */
export const getMinutes = (from: string, to: string) =>
  (new Date(to).getTime() - new Date(from).getTime()) / 60_000;

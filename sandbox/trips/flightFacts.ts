import { addMinutes } from "date-fns";
import { toLocalText } from "./scheduleJourney";
import type { Flight } from "./Trip";

/** Facts that every service tells alike, worked out from the flight itself. */
const toNumber = ({ flightNumber }: Flight) => Number(flightNumber);

export const getGate = (flight: Flight) =>
  flight.gates?.latest ?? `B${10 + (toNumber(flight) % 50)}`;
export const getTerminal = (flight: Flight) => String(1 + (toNumber(flight) % 2));
/** The chosen seat, or the one that the check-in gives to whoever has chosen none. */
export const getSeat = (flight: Flight, passengerIndex: number) =>
  flight.seats[passengerIndex] ?? `${8 + (toNumber(flight) % 20)}${"ABCDEF"[passengerIndex % 6]}`;
export const getBagTag = (flight: Flight, passengerIndex: number) =>
  `0999${String(toNumber(flight) * 100 + passengerIndex).padStart(6, "0")}`;

/** A flight that lands on the way has one before and one after its stop. */
export const listLegs = (flight: Flight): Flight[] => {
  const { stop } = flight;
  if (!stop) return [flight];
  return [
    { ...flight, destination: stop.airport, arrival: stop.arrival },
    { ...flight, origin: stop.airport, departure: stop.departure },
  ];
};

/** When it leaves and lands by what is known now. */
export const getExpectedTimes = ({
  origin,
  destination,
  departure,
  arrival,
  delay = 0,
}: Flight) => ({
  departure: toLocalText(addMinutes(departure, delay), origin),
  arrival: toLocalText(addMinutes(arrival, delay), destination),
});

/** Minutes between two moments. */
export const getMinutes = (from: string, to: string) =>
  (new Date(to).getTime() - new Date(from).getTime()) / 60_000;

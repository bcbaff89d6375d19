import { measureDistance, stations } from "../network";
import { type Flight, getMinutes, type Trip } from "../trips";
import { type FlightPlan, scheduleJourney } from "../trips/scheduleJourney";
import { findRoute } from "./findRoute";
import { isFlownOn } from "./isFlownOn";

const MINUTES_ON_GROUND = 35;
const KILOMETRES_PER_MINUTE = 13;

interface Wanted {
  origin: string;
  destination: string;
  departureDate: string;
}

type Schedule = Pick<FlightPlan, "flight" | "minutes" | "aircraft"> & { at: `${number}:${number}` };

/** The trips' own flights go every day at the same time. */
const findInTrips = (trips: Trip[], { origin, destination }: Wanted): Schedule[] =>
  trips
    .flatMap(({ journeys }) => journeys.flat())
    .filter((flight) => flight.origin === origin && flight.destination === destination)
    .map(({ carrier, flightNumber, departure, arrival, aircraft }) => ({
      flight: `${carrier} ${flightNumber}`,
      minutes: getMinutes(departure, arrival),
      aircraft,
      at: departure.slice(11, 16) as Schedule["at"],
    }));

/** Two a day wherever the airline flies without a stop on that day. */
const findInNetwork = ({ origin, destination, departureDate }: Wanted): Schedule[] => {
  const from = stations.find(({ id }) => id === origin);
  const to = stations.find(({ id }) => id === destination);
  if (!from || !to || findRoute(origin, destination)?.length !== 2) return [];
  if (!isFlownOn(origin, destination, departureDate)) return [];
  const distance = measureDistance(from, to);
  const minutes = 5 * Math.round((MINUTES_ON_GROUND + distance / KILOMETRES_PER_MINUTE) / 5);
  const number = 3000 + Math.round(distance);
  return [
    { flight: `QV ${number}`, minutes, aircraft: "321", at: "06:20" },
    { flight: `QV ${number + 1}`, minutes, aircraft: "321", at: "15:45" },
  ];
};

/** The flights without a change that leave on one day from one airport to another. */
export const listFlights = (trips: Trip[], wanted: Wanted): Flight[] => {
  const { origin: from, destination: to, departureDate } = wanted;
  const ownFlights = findInTrips(trips, wanted);
  const schedules = ownFlights.length > 0 ? ownFlights : findInNetwork(wanted);
  const byName = new Map(schedules.map((schedule) => [schedule.flight, schedule]));
  const day = new Date(`${departureDate}T12:00:00Z`);
  return [...byName.values()].flatMap(({ at, ...schedule }) =>
    scheduleJourney(
      [{ ...schedule, operatedBy: schedule.flight, from, to, departs: { inDays: 0, at } }],
      day,
    ),
  );
};

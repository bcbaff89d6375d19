import { type Flight, getMinutes, type Trip } from "../trips";
import { listConnections } from "./listConnections";
import type { Schedule } from "./listSchedules";
import { type RouteOnDay, scheduleDay } from "./scheduleDay";

/** The trips' own flights go every day at the same time. */
const findInTrips = (trips: Trip[], { origin, destination }: RouteOnDay): Schedule[] =>
  trips
    .filter(({ isBought }) => !isBought)
    .flatMap(({ journeys }) => journeys.flat())
    .filter((flight) => flight.origin === origin && flight.destination === destination)
    .map((flight) => ({
      flight: `${flight.carrier} ${flight.flightNumber}`,
      operatedBy: `${flight.operatingCarrier} ${flight.operatingFlightNumber}`,
      minutes: getMinutes(flight.departure, flight.arrival),
      aircraft: flight.aircraft,
      at: flight.departure.slice(11, 16) as Schedule["at"],
    }));

/** The flights without a change that leave on one day from one airport to another. */
export const listFlights = (trips: Trip[], wanted: RouteOnDay): Flight[] => {
  const ownFlights = new Map(
    findInTrips(trips, wanted).map((schedule) => [schedule.flight, schedule]),
  );
  if (ownFlights.size > 0) return scheduleDay([...ownFlights.values()], wanted);
  return listConnections(wanted)
    .filter((flights) => flights.length === 1)
    .flat();
};

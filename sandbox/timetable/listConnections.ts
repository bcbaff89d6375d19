import { addDays, format, parseISO } from "date-fns";
import { findStation } from "../network";
import { type Flight, getMinutes } from "../trips";
import { findRoute } from "./findRoute";
import { isFlownOn } from "./isFlownOn";
import { listSchedules } from "./listSchedules";
import { type RouteOnDay, scheduleDay } from "./scheduleDay";

const SHORTEST_CHANGE = 60;
const LONGEST_CHANGE = 12 * 60;

const listLeg = (leg: RouteOnDay): Flight[] => {
  const from = findStation(leg.origin);
  const to = findStation(leg.destination);
  if (!from || !to || !isFlownOn(leg.origin, leg.destination, leg.departureDate)) return [];
  return scheduleDay(listSchedules(from, to), leg);
};

/** Everybody takes the next flight, and whoever would only wait longer for it leaves later. */
const connect = (firstFlights: Flight[], nextFlights: Flight[]): Flight[][] => {
  const pairs = firstFlights.flatMap((first) => {
    const next = nextFlights.find(
      ({ departure }) => getMinutes(first.arrival, departure) >= SHORTEST_CHANGE,
    );
    const canWait = next && getMinutes(first.arrival, next.departure) <= LONGEST_CHANGE;
    return canWait ? [{ first, next }] : [];
  });
  return pairs
    .filter(({ next }, place) => pairs[place + 1]?.next !== next)
    .map(({ first, next }) => [first, next]);
};

/** The ways to get from one airport to another that begin on a day, each a list of one or two flights. */
export const listConnections = ({ origin, destination, departureDate }: RouteOnDay): Flight[][] => {
  const [from, next, last] = findRoute(origin, destination) ?? [];
  if (!from || !next) return [];
  const firstFlights = listLeg({ origin: from, destination: next, departureDate });
  if (!last) return firstFlights.map((flight) => [flight]);
  const nextFlights = [0, 1, 2].flatMap((days) =>
    listLeg({
      origin: next,
      destination: last,
      departureDate: format(addDays(parseISO(departureDate), days), "yyyy-MM-dd"),
    }),
  );
  return connect(firstFlights, nextFlights);
};

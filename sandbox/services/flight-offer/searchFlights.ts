/*
 * Finds the flights on sale for a search, either the one with a given id or all between some
 * airports on a range of days. The two ways exclude each other, and a mixed or incomplete search
 * is refused with a 400. Airports and period are limited before any flight is listed, because each
 * day is combined with each route.
 */
import { addDays, differenceInCalendarDays, format, parseISO } from "date-fns";
import { HTTPException } from "hono/http-exception";
import type { z } from "zod";
import type { flightOfferEndpoints } from "../../../src/services/backend/flight-offer/endpoints";
import { type FlightOnSale, findFlightOnSale, listFlightsOnSale } from "../../fares/flightsOnSale";

/**
 * The queries after parsing, so defaults and conversions of the endpoint's schema have already
 * been applied.
 */
export type VacancySearch = z.output<
  z.ZodObject<(typeof flightOfferEndpoints)["getFlightVacancies"]["queries"]>
>;

const MOST_AIRPORTS = 25;

const refuse = (message: string) => new HTTPException(400, { message });

/**
 * The pattern demands the padded form, and parseISO rejects days that don't exist, such as 30
 * February.
 */
const isDay = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text) && !Number.isNaN(+parseISO(text));

/** How many days may lie between the first and the last one. */
const findLongestPeriod = (aggregationType: VacancySearch["aggregationType"], routes: number) => {
  // Counted as a distance: 0 allows a single day and 7 allows eight. Several routes are limited to
  // one day unless the search aggregates by DAY.
  if (aggregationType === "DAY") return 100;
  if (routes > 1) return 0;
  return aggregationType === "DAY_ROUTE" ? 100 : 7;
};

/**
 * Both ends count, so a distance of 2 gives three days.
 */
const listDays = (first: string, days: number) =>
  Array.from({ length: days + 1 }, (_, index) =>
    format(addDays(parseISO(first), index), "yyyy-MM-dd"),
  );

/** The flights that a search asks for, by its one flight or by airports and days. */
export const searchFlights = ({
  flightId,
  originIds = [],
  destinationIds = [],
  departureFrom,
  departureTo,
  aggregationType,
}: VacancySearch): FlightOnSale[] => {
  if (flightId) {
    if (originIds.length || destinationIds.length || departureFrom || departureTo) {
      throw refuse("A flight is searched for without airports and days.");
    }
    // An unknown id becomes an empty list instead of an error.
    return [findFlightOnSale(flightId) ?? []].flat();
  }
  if (!originIds.length || !destinationIds.length || !departureFrom || !departureTo) {
    throw refuse("Origins, destinations and both days are needed.");
  }
  if (!isDay(departureFrom) || !isDay(departureTo)) throw refuse("A day is written yyyy-MM-dd.");
  // Repeated airports would list flights twice and inflate the number of routes.
  const origins = [...new Set(originIds)];
  const destinations = [...new Set(destinationIds)];
  // An airport among both origins and destinations counts once.
  const airports = new Set([...origins, ...destinations]).size;
  if (airports > MOST_AIRPORTS) throw refuse(`At most ${MOST_AIRPORTS} airports.`);
  const days = differenceInCalendarDays(parseISO(departureTo), parseISO(departureFrom));
  const longest = findLongestPeriod(aggregationType, origins.length * destinations.length);
  // A last day before the first gives a negative distance and is refused as well.
  if (days < 0 || days > longest) throw refuse(`The last day is 0 to ${longest} days later.`);
  return listDays(departureFrom, days).flatMap((day) =>
    origins.flatMap((origin) =>
      destinations.flatMap((destination) => listFlightsOnSale(origin, destination, day)),
    ),
  );
};

/*
 * Answers a vacancy search from the flights on sale. Flights are found and filtered, multiplied by
 * their fares, filtered again by fare, and reduced to the cheapest of each group if the search
 * aggregates. The result is sorted and cut to the requested page, and only that page is described.
 */
import type { FlightVacancy } from "../../../src/services/backend/flight-offer/vacancyRecords";
import type { FlightOnSale } from "../../fares/flightsOnSale";
import { listFares } from "../../fares/listFares";
import { findStation } from "../../network";
import { describeVacancy, type Sale } from "./describeVacancy";
import { searchFlights, type VacancySearch } from "./searchFlights";
import { sortSales } from "./sortSales";

/**
 * A filter that is missing or empty lets everything through.
 */
const accepts = (wanted: string[] | undefined, id: string) =>
  !wanted?.length || wanted.includes(id);

const getFlightType = ({ flights }: FlightOnSale) => {
  if (flights.length === 1) return "NON_STOP";
  // One end of one leg that isn't an airport is enough, and a place that findStation doesn't know
  // counts as such.
  const isOnGround = flights
    .flatMap(({ origin, destination }) => [origin, destination])
    .some((id) => findStation(id)?.locationType !== "AIRPORT");
  return isOnGround ? "CONNECTING_NON_FLIGHT" : "CONNECTING";
};

const listSales = (search: VacancySearch): Sale[] => {
  const { currencyId = "EUR", minSeats, carrierIds, flightType, maxPrice } = search;
  // Flights are filtered before their fares are listed, which spares the work for those that drop
  // out. All legs must have a wanted carrier, not just the first.
  return searchFlights(search)
    .filter((flight) => !flightType || flightType === getFlightType(flight))
    .filter(({ flights }) => flights.every(({ carrier }) => accepts(carrierIds, carrier)))
    .flatMap((flight) =>
      listFares(flight, currencyId, search.paxTypes).map((fare) => ({ flight, fare })),
    )
    .filter(({ fare }) => fare.freeSeats >= minSeats)
    .filter(({ fare }) => accepts(search.compartmentIds, fare.compartmentId))
    .filter(({ fare }) => accepts(search.tariffIds, fare.tariffId))
    .filter(({ fare }) => !maxPrice || Number(fare.price) <= Number(maxPrice));
};

/**
 * What sales must have in common to compete for the lowest price; the parts are joined into one
 * key.
 */
const groupings: Record<
  NonNullable<VacancySearch["aggregationType"]>,
  (sale: Sale) => (string | undefined)[]
> = {
  DAY: ({ flight }) => [flight.departure.slice(0, 10)],
  DAY_ROUTE: ({ flight }) => [flight.departure.slice(0, 10), flight.origin, flight.destination],
  DAY_ROUTE_COMPARTMENT: (sale) => [...groupings.DAY_ROUTE(sale), sale.fare.compartmentId],
  FLIGHT: ({ flight }) => [flight.id],
  FLIGHT_COMPARTMENT: ({ flight, fare }) => [flight.id, fare.compartmentId],
};

/** What a day or a flight costs is its lowest adult fare. */
const aggregate = (sales: Sale[], aggregationType: VacancySearch["aggregationType"]): Sale[] => {
  // Without an aggregation all fares stay, those of children and infants included.
  if (!aggregationType) return sales;
  const cheapest = new Map<string, Sale>();
  // A group without an adult fare drops out of the result.
  for (const sale of sales.filter(({ fare }) => fare.paxTypeId === "ADULT")) {
    const group = groupings[aggregationType](sale).join();
    const other = cheapest.get(group);
    // Compared as numbers, since as text "100.00" would come before "99.00". At equal prices the
    // earlier sale stays.
    if (!other || Number(sale.fare.price) < Number(other.fare.price)) cheapest.set(group, sale);
  }
  return [...cheapest.values()];
};

export const findVacancies = (search: VacancySearch): FlightVacancy[] => {
  const { aggregationType, offset = 0, limit } = search;
  // The page is cut after sorting: offset 20 and limit 10 give the 21st to the 30th sale.
  return sortSales(aggregate(listSales(search), aggregationType), search)
    .slice(offset, offset + limit)
    .map((sale) => describeVacancy(sale, search));
};

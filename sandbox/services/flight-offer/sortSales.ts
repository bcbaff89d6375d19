/*
 * Orders sales by a list of keys, where a later key matters only when all earlier ones are equal.
 * The search may name the order; otherwise it follows from the aggregation or from how far the
 * flights go.
 */
import { findStation } from "../../network";
import { getMinutes } from "../../trips";
import type { Sale } from "./describeVacancy";
import type { VacancySearch } from "./searchFlights";

type Key = (sale: Sale) => string | number;

const origin: Key = ({ flight }) => flight.origin;
const destination: Key = ({ flight }) => flight.destination;
/**
 * Slices of the local ISO text sort correctly without being parsed.
 */
const date: Key = ({ flight }) => flight.departure.slice(0, 10);
const time: Key = ({ flight }) => flight.departure.slice(11);
const price: Key = ({ fare }) => Number(fare.price);

/** Without a stop first; the others by how long they take. */
const type: Key = ({ flight }) => {
  if (flight.flights.length === 1) return 0;
  const hours = getMinutes(flight.departure, flight.arrival) / 60;
  // Connections rank from 1 to 4: exactly 15 hours give 1, 16 hours pass one limit and give 2, and
  // 22 hours pass all three and give 4.
  return 1 + [15, 18, 21].filter((limit) => hours > limit).length;
};

const orders: Record<NonNullable<VacancySearch["sort"]>, Key[]> = {
  DATE_ROUTE: [date, origin, destination, time],
  DATE_ROUTE_PRICE: [date, origin, destination, price, time],
  DATE_ROUTE_TYPE: [date, origin, destination, type, price, time],
  ROUTE_DATE: [origin, destination, date, time],
};

const isLongHaul = ({ flight }: Sale) =>
  findStation(flight.origin)?.area !== findStation(flight.destination)?.area;

/**
 * A single sale between two areas is enough to change the order of the whole list.
 */
const findOrder = (sales: Sale[], { sort, aggregationType }: VacancySearch) => {
  if (sort) return orders[sort];
  if (aggregationType?.startsWith("DAY")) return orders.DATE_ROUTE;
  return sales.some(isLongHaul) ? orders.DATE_ROUTE_TYPE : orders.ROUTE_DATE;
};

const compare = (a: string | number, b: string | number) => (a < b ? -1 : Number(a > b));

export const sortSales = (sales: Sale[], search: VacancySearch): Sale[] => {
  const order = findOrder(sales, search);
  // The first difference that isn't 0 decides. Sales equal in all keys keep their order, and the
  // given list stays unchanged.
  return sales.toSorted((a, b) =>
    order.reduce((result, key) => result || compare(key(a), key(b)), 0),
  );
};

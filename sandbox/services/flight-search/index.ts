/*
 * Answers which products the tariffs of one flight hold. The flight's compartments are paired with
 * their tariffs, narrowed by the queries, and the same pairs are then described for each requested
 * view.
 */
import { Hono } from "hono";
import { flightSearchEndpoints as endpoints } from "../../../src/services/backend/flight-search/endpoints";
import { findFlightOnSale } from "../../fares/flightsOnSale";
import { listTariffs } from "../../fares/listFares";
import { playEndpoint } from "../../playEndpoint";
import { describeProducts } from "./describeProducts";

/**
 * A filter that is missing or empty lets everything through.
 */
const accepts = (wanted: string[] | undefined, id: string) =>
  !wanted?.length || wanted.includes(id);

/** What the tariffs of a flight hold. */
export const createFlightSearch = () => {
  const router = new Hono();
  playEndpoint(router, endpoints.getFlightProductDetailsViews, ({ queries }) => {
    const { flightId, currencyId = "EUR", viewTypes } = queries;
    const flight = findFlightOnSale(flightId);
    // An unknown flight gives an empty answer, not an error.
    if (!flight) return [];
    const tariffs = flight.compartments
      .filter((compartmentId) => accepts(queries.compartmentIds, compartmentId))
      .flatMap((compartmentId) =>
        listTariffs(compartmentId).map((tariffId) => ({ compartmentId, tariffId })),
      )
      .filter(({ tariffId }) => accepts(queries.tariffIds, tariffId));
    // Each requested view gets an entry, even if the filters leave no tariff and its details are
    // empty.
    return viewTypes.map((viewType) => ({
      viewType,
      details: tariffs.flatMap((tariff) => describeProducts(viewType, tariff, currencyId)),
    }));
  });
  return router;
};

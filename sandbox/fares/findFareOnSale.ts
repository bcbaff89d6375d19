import { findFlightOnSale } from "./flightsOnSale";
import { listFares, type PricedFare } from "./listFares";
import { readProductId } from "./productId";

/** The fare with this id, as long as it is sold at this price. */
export const findFareOnSale = (id: string): PricedFare | undefined => {
  const fare = readProductId(id);
  const flight = fare && findFlightOnSale(fare.flightId);
  return flight && listFares(flight, fare.currencyId, [fare.paxTypeId]).find((f) => f.id === id);
};

import { randomUUID } from "node:crypto";
import { HTTPException } from "hono/http-exception";
import type { z } from "zod";
import type { createCart } from "../../../src/services/backend/cart/requestRecords";
import { ConflictError } from "../../ConflictError";
import { findFlightOnSale } from "../../fares/flightsOnSale";
import { listFares, type PricedFare } from "../../fares/listFares";
import { readProductId } from "../../fares/productId";

type NewCart = z.output<typeof createCart>;
type NewPassenger = NonNullable<NewCart["pax"]>[number];

/** The fare with this id, as long as it is sold at this price. */
const findFareOnSale = (id: string): PricedFare | undefined => {
  const fare = readProductId(id);
  const flight = fare && findFlightOnSale(fare.flightId);
  return flight && listFares(flight, fare.currencyId, [fare.paxTypeId]).find((f) => f.id === id);
};

/** The fare as the search offers it, unless it is no longer sold or its price is in other money. */
const findFare = (
  productId: string,
  { currencyId }: NewCart,
  { paxTypeId = "ADULT" }: NewPassenger,
) => {
  const fare = readProductId(productId);
  if (!fare || fare.paxTypeId !== paxTypeId) {
    throw new HTTPException(400, { message: `No fare for this passenger: ${productId}` });
  }
  if (fare.currencyId !== currencyId || !findFareOnSale(productId)) {
    throw new ConflictError("This fare is no longer available.", "FLIGHT_NOT_AVAILABLE");
  }
  return fare;
};

/** The passengers of a new cart with what each of their flights costs. */
export const buildPassengers = (newCart: NewCart) =>
  (newCart.pax ?? []).map((passenger) => {
    const paxId = randomUUID();
    const items = (passenger.items ?? []).map(({ itemType, productId }, place) => {
      const { paxTypeId: _, ...fare } = findFare(productId, newCart, passenger);
      return { id: randomUUID(), itemType, productId, paxId, flightPosition: place + 1, ...fare };
    });
    return { ...passenger, id: paxId, items };
  });

import { type Fare, writeProductId } from "../../../../sandbox/fares/productId";

/** For tests: a fare that the sandbox's cart takes, and its product id. */
export const createFare = (changes: Partial<Fare> = {}) => {
  const fare: Fare = {
    flightId: "flight-1",
    departure: new Date(Date.now() + 7 * 86_400_000).toISOString(),
    compartmentId: "ECONOMY",
    tariffId: "LM",
    paxTypeId: "ADULT",
    currencyId: "EUR",
    price: "129.90",
    netPrice: "80.00",
    ...changes,
  };
  return { ...fare, id: writeProductId(fare) };
};

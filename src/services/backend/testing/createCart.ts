/*
 * Supplies cart and address records for tests. The changes are spread last and win over the
 * defaults, but nothing is recalculated: the flights' 80.00 and 49.90 make 129.90, and a test that
 * changes one amount has to change the totals too.
 */
import type { Address } from "../cart/address";
import type { Cart } from "../cart/records";

/** An empty cart for tests, as the cart service answers it. */
export const createCart = (changes: Partial<Cart> = {}): Cart => ({
  id: "cart-1",
  databaseVersion: 1,
  version: 1,
  state: "NOT_ORDERABLE",
  agencyId: "46897",
  created: "2026-05-01T10:00:00Z",
  lastVersionChange: "2026-05-01T10:00:00Z",
  totalAmountFlightsNetPrice: "80.00",
  totalAmountFlightsTaxesAndFees: "49.90",
  totalAmountFlights: "129.90",
  totalAmountExtras: "0.00",
  totalAmountFees: "0.00",
  totalAmount: "129.90",
  redeemedAmount: "0.00",
  balanceAmount: "129.90",
  refundedAmount: "0.00",
  currencyId: "EUR",
  localeId: "en-GB",
  option: false,
  ...changes,
});

/**
 * One shared object, unlike the new cart of each createCart call.
 */
export const customerAddress: Address = {
  firstName: "Ada",
  lastName: "Berg",
  addressLine1: "1 Main Street",
  postalCode: "10115",
  city: "Berlin",
  countryId: "DE",
  email: "ada@example.com",
};

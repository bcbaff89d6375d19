/*
 * Condenses the chosen flights, fares and cart into what a summary of the booking needs. Each leg
 * is looked up by the id of its adult fare, first among the flight's vacancies and then among the
 * cart's items. Without a cart the legs are still described, but have no price.
 */
import { createSelector } from "@reduxjs/toolkit";
import type { Cart } from "@/services/backend/cart/records";
import { selectPreferredCurrency } from "@/state/system/selectors";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";
import { selectFlightSearchSelectedData } from "./selectors";

const summariseLeg = (
  flight: FlightVacancyGroup | undefined,
  fareId: string,
  cart: Cart | undefined,
  preferredCurrency: string,
) => {
  const fare = flight?.vacancies.find(({ id }) => id === fareId);
  if (!flight || !fare) return null;
  // The first adult stands for the others. The price is the cart's, not the vacancy's, and is
  // undefined until the cart holds an item for this fare.
  const adult = cart?.pax?.find(({ paxTypeId }) => paxTypeId === "ADULT");
  return {
    price: adult?.items?.find(({ productId }) => productId === fareId)?.price,
    tariffId: fare.tariffId,
    compartmentId: fare.compartmentId,
    currency: cart?.currencyId ?? preferredCurrency,
    originId: flight.originId,
  };
};

/** The chosen fares of an adult on both legs, null where none is chosen, with the prices of the cart. */
export const selectSummaryData = createSelector(
  [selectFlightSearchSelectedData, selectPreferredCurrency],
  ({ outboundVacancy, inboundVacancy, tariff, cart, pax }, currency) => ({
    outbound: summariseLeg(outboundVacancy, tariff.outbound.ADULT, cart, currency.id),
    inbound: summariseLeg(inboundVacancy, tariff.inbound.ADULT, cart, currency.id),
    totalAmount: cart?.totalAmount,
    pax,
    currencyId: cart?.currencyId,
  }),
);

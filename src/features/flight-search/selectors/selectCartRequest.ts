/*
 * Builds the body of a cart from the search in the store: its passengers, each with the fares to
 * buy, plus currency, locale and agency. Locale and agency live outside the store, so they are
 * read at each call and passed in as inputs of the memoised selector.
 */
import { createSelector } from "@reduxjs/toolkit";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import type { RootState } from "@/state/RootState";
import { selectPreferredCurrency } from "@/state/system/selectors";
import { CartPaxItemType } from "../constants";
import type { FlightSearchSelectedData } from "../state/FlightSearchSelectedData";
import { getFareType } from "../vacancies/passengerFares";
import { getAgencyId } from "./getAgencyId";
import { selectFlightSearchSelectedData } from "./selectors";

const listPassengers = (
  { paxDetails, tariff, journeyType }: FlightSearchSelectedData,
  isBritish: boolean,
) => {
  const { adults, adolescents, children, infants } = paxDetails;
  const createItem = (productId: string) => ({ itemType: CartPaxItemType.FlightItem, productId });
  return [...adults, ...adolescents, ...children, ...infants].map((passenger) => {
    // The type may be missing; it is then sent as missing, while the product falls back to the
    // adult fare.
    const paxTypeId = getFareType(passenger.paxTypeId, isBritish);
    const fare = paxTypeId ?? "ADULT";
    const items = [createItem(tariff.outbound[fare])];
    // One item per leg, outbound first.
    if (journeyType !== "ONE_WAY") items.push(createItem(tariff.inbound[fare]));
    return { ...passenger, paxTypeId, items };
  });
};

/** The body that makes a cart. Only British routes have fares for adolescents. */
export const selectCartRequest = (isBritish: boolean) => {
  // Each call of selectCartRequest starts with an empty cache, so keep the returned selector to
  // profit from memoising.
  const select = createSelector(
    [
      selectFlightSearchSelectedData,
      selectPreferredCurrency,
      (_: RootState, localeId: string) => localeId,
      (_: RootState, __: string, agencyId: string) => agencyId,
    ],
    (selected, { id: currencyId }, localeId, agencyId) => ({
      currencyId,
      localeId,
      pax: listPassengers(selected, isBritish),
      agencyId,
    }),
  );
  return (state: RootState) => select(state, getCurrentLocaleInfo().localeId, getAgencyId());
};

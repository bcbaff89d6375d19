/*
 * Gathers the search's route, journey type, currency and seats into one object, which
 * createSelector hands out again unchanged until one of its three inputs changes.
 */
import { createSelector } from "@reduxjs/toolkit";
import { selectPreferredCurrency } from "@/state/system/selectors";
import { selectFlightSearchSelectedData, selectSeats } from "../selectors/selectors";

export const selectDataForFlightSearch = createSelector(
  [selectFlightSearchSelectedData, selectPreferredCurrency, selectSeats],
  ({ origins, destinations, journeyType }, currency, minSeats) => ({
    originIds: origins,
    destinationIds: destinations,
    journeyType,
    currency,
    minSeats,
  }),
);

/*
 * Reads the flight search out of the store for its screens and for the other selectors. Plain
 * functions hand out parts of the state as they are, and serve as inputs to memoised ones that
 * derive new objects or arrays. These are rebuilt only when an input changes by reference, so the
 * reducers' habit of replacing changed parts is what keeps them current.
 */
import { createSelector } from "@reduxjs/toolkit";
import { RECENT_SEARCHES_LIMIT } from "@/common/constants";
import { getObjectEntries, reduceToKeyValueRecord } from "@/common/objects";
import type { RootState } from "@/state/RootState";
import { selectAvailableCompartments, selectAvailableTariffs } from "@/state/system/selectors";
import { isStillAhead, sortByLastUse } from "../state/RecentSearch";
import { sumObjectWithNumberValues } from "./sumObjectWithNumberValues";

export const selectFlightSearchSelectedData = ({ flightSearch }: RootState) =>
  flightSearch.selectedData;
export const selectJourneyType = (state: RootState) =>
  selectFlightSearchSelectedData(state).journeyType;
export const selectBankAccount = ({ flightSearch }: RootState) => flightSearch.bankAccount;
const selectPax = (state: RootState) => selectFlightSearchSelectedData(state).pax;

/** Infants need none; a search is for one at least. */
export const selectSeats = (state: RootState) => {
  const { adults, adolescents, children } = selectPax(state);
  // Addition comes before the fallback: 2 + 1 + 0 gives 3, while 0 + 0 + 0 is falsy and gives 1.
  return adults + adolescents + children || 1;
};

/**
 * Destinations without an airport code are dropped, so the result can be shorter than the stored
 * list.
 */
export const selectTopDestinationIds = createSelector(
  [({ flightSearch }: RootState) => flightSearch.topDestinations],
  (destinations) => destinations.map(({ airportCode }) => airportCode).filter(Boolean),
);

/** The last ones used of those that still lie ahead. */
export const selectMostRecentSearches = createSelector(
  [
    ({ flightSearch }: RootState) => flightSearch.recentSearches,
    (_: RootState, today: string) => today,
  ],
  (searches, today) =>
    sortByLastUse(searches.filter((search) => isStillAhead(search, today))).slice(
      0,
      RECENT_SEARCHES_LIMIT,
    ),
);

/**
 * Any journey other than a one-way one lets the user pick a range of days.
 */
export const selectFlightSearchCalendar = createSelector(
  [selectFlightSearchSelectedData],
  ({ inboundDate, outboundDate, journeyType }) => ({
    inboundDate,
    outboundDate,
    rangeSelectable: journeyType !== "ONE_WAY",
  }),
);

/**
 * The total includes infants, unlike the seats: two adults, a child and an infant make a total of
 * 4 but need 3 seats. The array repeats the counts as id and count pairs, zero counts included.
 */
export const selectPaxSelection = createSelector(
  [selectPax, (state: RootState) => selectFlightSearchSelectedData(state).isBritish],
  (pax, isBritish) => ({
    pax,
    isBritish,
    paxCountArray: getObjectEntries(pax).map(([id, count]) => ({ id, count })),
    totalPax: sumObjectWithNumberValues(pax),
  }),
);

/** Names by id, as the content service tells them. */
export const selectTariffTranslation = createSelector(
  [selectAvailableTariffs, selectAvailableCompartments],
  (tariffs, compartments) => ({
    tariffs: reduceToKeyValueRecord(tariffs ?? undefined, "apiKey", "name"),
    compartments: reduceToKeyValueRecord(compartments ?? undefined, "apiKey", "name"),
  }),
);

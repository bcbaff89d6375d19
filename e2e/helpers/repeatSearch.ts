import type { Page } from "playwright-core";
import { addDays, deviceLocalDateToDateOnly } from "../../src/common/dates";
import type { PassengerCounts } from "../../src/features/flight-search/state/FlightSearchSelectedData";
import { flightSearchSlice } from "../../src/features/flight-search/state/flightSearchSlice";
import type { StoredSlices } from "./createStoredState";

const { reducer, actions } = flightSearchSlice;

/** Far enough ahead for the calendars of all time zones. */
const getDay = (days: number) => addDays(deviceLocalDateToDateOnly(new Date()), days);
export const outboundDate = getDay(20);

/** What an earlier search for flights has left, which `repeatSearch` takes up: a day, or one there and one back. */
export const createSearchedState = (
  route = "FRA-PMI",
  journeyType: "ONE_WAY" | "ROUND_TRIP" = "ONE_WAY",
  passengers: Partial<PassengerCounts> = {},
): StoredSlices => {
  const [origin = "", destination = ""] = route.split("-");
  const { selectedData } = reducer(undefined, actions.updateSelectedPax(passengers));
  const search = {
    ...selectedData,
    journeyType,
    origins: [origin],
    destinations: [destination],
    outboundDate,
    inboundDate: journeyType === "ONE_WAY" ? null : getDay(34),
  };
  const { recentSearches } = reducer(undefined, actions.updateRecentSearches(search));
  return { flightSearch: { selectedData, recentSearches } };
};

export const openBookTab = async (page: Page) => {
  await page.getByTestId("tab_bar_button_book").tap();
  await page.getByTestId("search_widget_form").waitFor();
};

/** From any tab to the flights of the last search. */
export const repeatSearch = async (page: Page) => {
  await openBookTab(page);
  await page.getByTestId("recent_searches_widget").getByRole("button").first().tap();
};

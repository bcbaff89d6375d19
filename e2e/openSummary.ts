import { addDays, deviceLocalDateToDateOnly } from "../src/common/dates";
import { flightSearchSlice } from "../src/features/flight-search";
import { recordRecentSearch } from "../src/features/flight-search/state/RecentSearch";
import { openApp } from "./harness";

/** A family of four whose young adult flies at the adults' fare, and their earlier search. */
const createSearchedState = () => {
  const { reducer, actions, getInitialState } = flightSearchSlice;
  const family = { adults: 1, adolescents: 1, children: 1, infants: 1 };
  const { selectedData } = reducer(getInitialState(), actions.updateSelectedPax(family));
  const search = {
    ...selectedData,
    journeyType: "ONE_WAY" as const,
    origins: ["FRA"],
    destinations: ["PMI"],
    outboundDate: addDays(deviceLocalDateToDateOnly(new Date()), 20),
    inboundDate: null,
  };
  return { flightSearch: { selectedData, recentSearches: recordRecentSearch([], search) } };
};

/** The family has chosen its flight, and finds its price with the way on to the purchase. */
export const openSummary = async (options: Parameters<typeof openApp>[0]) => {
  const state = { ...createSearchedState(), ...options?.state };
  const passenger = await openApp({ ...options, state });
  const { page } = passenger;
  const tap = (testID: string) => page.getByTestId(testID).filter({ visible: true }).tap();
  await tap("tab_bar_button_book");
  await page.getByTestId("recent_searches_widget").getByRole("button").first().tap();
  await tap("flight_card_widget_0_cta");
  await tap("tariff_widget_type_economy_lm_cta");
  return passenger;
};

import type { Page } from "playwright-core";
import type { PassengerCounts } from "../../src/features/flight-search/state/FlightSearchSelectedData";
import { openApp } from "./harness";
import { createSearchedState, repeatSearch } from "./repeatSearch";

/** A family of four whose young adult flies at the adults' fare. */
const family = { adults: 1, adolescents: 1, children: 1, infants: 1 };

/** From any tab to the price of the last search's first flight, with the way on to the purchase. */
export const chooseFlight = async (page: Page) => {
  const tap = (testID: string) => page.getByTestId(testID).filter({ visible: true }).tap();
  await repeatSearch(page);
  await tap("flight_card_widget_0_cta");
  await tap("tariff_widget_type_economy_lm_cta");
};

/** The family, or whoever else travels, has chosen its flight. */
export const openSummary = async (
  options: Parameters<typeof openApp>[0],
  passengers: Partial<PassengerCounts> = family,
) => {
  const state = { ...createSearchedState("FRA-PMI", "ONE_WAY", passengers), ...options?.state };
  const passenger = await openApp({ ...options, state });
  await chooseFlight(passenger.page);
  return passenger;
};

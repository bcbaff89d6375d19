import { openApp } from "./harness";
import { createSearchedState, repeatSearch } from "./repeatSearch";

/** A family of four whose young adult flies at the adults' fare. */
const family = { adults: 1, adolescents: 1, children: 1, infants: 1 };

/** The family has chosen its flight, and finds its price with the way on to the purchase. */
export const openSummary = async (options: Parameters<typeof openApp>[0]) => {
  const state = { ...createSearchedState("FRA-PMI", "ONE_WAY", family), ...options?.state };
  const passenger = await openApp({ ...options, state });
  const { page } = passenger;
  const tap = (testID: string) => page.getByTestId(testID).filter({ visible: true }).tap();
  await repeatSearch(page);
  await tap("flight_card_widget_0_cta");
  await tap("tariff_widget_type_economy_lm_cta");
  return passenger;
};

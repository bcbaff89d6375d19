import { loadReferenceTexts, loadStepTexts } from "./loadTexts";

const withTexts =
  (loadTexts: () => Promise<void>) =>
  <Module>(loadModule: () => Promise<Module>) =>
  async () => {
    const [module] = await Promise.all([loadModule(), loadTexts()]);
    return module;
  };

/**
 * For a lazily loaded screen that shows names of codes (airports, countries, airlines, tariffs …):
 * `lazy(withReferenceTexts(() => import("./FlightScreen")))` draws it when screen and names are there.
 */
export const withReferenceTexts = withTexts(() => loadReferenceTexts());

/** The same for the navigators around the steps of a check-in and of a purchase. */
export const withCheckInTexts = withTexts(() => loadStepTexts("checkIn"));
export const withPurchaseTexts = withTexts(() => loadStepTexts("purchase"));

import { loadReferenceTexts } from "./loadTexts";

/**
 * For a lazily loaded screen that shows names of codes (airports, countries, airlines, tariffs …):
 * `lazy(withReferenceTexts(() => import("./FlightScreen")))` draws it when screen and names are there.
 */
export const withReferenceTexts =
  <Module>(loadModule: () => Promise<Module>) =>
  async () => {
    const [module] = await Promise.all([loadModule(), loadReferenceTexts()]);
    return module;
  };

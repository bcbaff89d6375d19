/*
 * Hands the screens to the shared browserSteps and returns its update function uncalled.
 */
import { browserSteps } from "./browserSteps";
import type { connectScreens as Contract } from "./connectScreens";

export const connectScreens: typeof Contract = (screens) => {
  browserSteps.setScreens(screens);
  return browserSteps.update;
};

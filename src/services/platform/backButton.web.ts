/*
 * Passes layers and screens to one shared browserSteps, so that both are steered by the same
 * window's back button.
 */
import type * as phone from "./backButton";
import { createBrowserSteps } from "./createBrowserSteps.web";

const browserSteps = createBrowserSteps(window);

export const catchBackButton: typeof phone.catchBackButton = (onBack) => {
  const layer = { onBack };
  browserSteps.addLayer(layer);
  return () => browserSteps.removeLayer(layer);
};

export const connectScreens: typeof phone.connectScreens = (screens) => {
  browserSteps.setScreens(screens);
  // Handed out without its object, so update must work without `this`.
  return browserSteps.update;
};

import type { Screens } from "./backButton";

interface Layer {
  onBack: () => void;
}

type BrowserWindow = Pick<typeof window, "history" | "addEventListener">;

/**
 * Keeps as many entries in the browser's history as there are steps back in the app, so that its back
 * button does what the phone's does. A step that the app refuses is taken back by going forward; the
 * forward button, which phones don't have, leads nowhere.
 */
export const createBrowserSteps = ({ history, addEventListener }: BrowserWindow) => {
  const layers: Layer[] = [];
  let screens: Screens = { countSteps: () => 0, goBack: () => {} };
  let isTravelling = false;

  const readPosition = (): number => history.state?.step ?? 0;
  const countSteps = () => screens.countSteps() + layers.length;
  let position = readPosition();

  const travelTo = (step: number) => {
    if (step === position) return;
    isTravelling = true;
    history.go(step - position);
  };

  const update = () => {
    // The end of a journey calls again.
    if (isTravelling) return;
    const steps = countSteps();
    if (steps < position) travelTo(steps);
    while (position < steps) {
      position += 1;
      history.pushState({ step: position }, "");
    }
  };

  const takeStepBack = () => {
    const layer = layers.at(-1);
    if (layer) layer.onBack();
    else screens.goBack();
  };

  const followBrowser = () => {
    const previousPosition = position;
    position = readPosition();
    if (isTravelling) {
      isTravelling = false;
      update();
      return;
    }
    if (position < previousPosition) {
      // One press is one step, also where the browser has skipped entries.
      isTravelling = true;
      takeStepBack();
      isTravelling = false;
    }
    travelTo(Math.min(countSteps(), previousPosition));
  };

  addEventListener("popstate", followBrowser);

  return {
    update,
    setScreens: (connected: Screens) => {
      screens = connected;
      update();
    },
    addLayer: (layer: Layer) => {
      layers.push(layer);
      update();
    },
    removeLayer: (layer: Layer) => {
      const index = layers.indexOf(layer);
      if (index >= 0) layers.splice(index, 1);
      update();
    },
  };
};

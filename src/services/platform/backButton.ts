import { BackHandler } from "react-native";

/** For what lies over the screens: takes the back button until the returned function is called. */
export const catchBackButton = (onBack: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
};

export interface Screens {
  /** How often the back button can be pressed before it leaves the app. */
  countSteps: () => number;
  /** What one press does to the screens. */
  goBack: () => void;
}

/**
 * Lets the browser's back button steer the screens. The returned function has to be called whenever
 * they have changed. On the phone the system's button reaches the navigators by itself.
 */
export const connectScreens =
  (_screens: Screens): (() => void) =>
  () => {};

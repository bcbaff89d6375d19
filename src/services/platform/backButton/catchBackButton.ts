import { BackHandler } from "react-native";

/** For what lies over the screens: takes the back button until the returned function is called. */
export const catchBackButton = (onBack: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
};

import { AccessibilityInfo } from "react-native";

/**
 * Reports soon and after each change whether the user wants less motion; returns the function that
 * ends it.
 */
export const subscribeToReducedMotion = (onReport: (isReduced: boolean) => void): (() => void) => {
  let isSubscribed = true;
  const subscription = AccessibilityInfo.addEventListener("reduceMotionChanged", onReport);
  void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
    if (isSubscribed) onReport(isReduced);
  });

  return () => {
    isSubscribed = false;
    subscription.remove();
  };
};

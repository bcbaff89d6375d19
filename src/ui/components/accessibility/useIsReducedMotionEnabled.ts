/*
 * Follows the platform's reduced motion setting, starting from false; what the subscription
 * returns ends it on unmount.
 */
import { useEffect, useState } from "react";
import { subscribeToReducedMotion } from "@/services/platform/reducedMotion";

export const useIsReducedMotionEnabled = () => {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => subscribeToReducedMotion(setIsReduced), []);
  return isReduced;
};

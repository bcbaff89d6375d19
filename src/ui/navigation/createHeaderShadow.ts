/*
 * Turns an elevation into a shadow style, or into `undefined` for zero and below, which style
 * lists ignore.
 */
import type { ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";

/** Browsers don't know Android's elevation. */
export const createHeaderShadow = (elevation: number): ViewStyle | undefined => {
  if (elevation <= 0) return undefined;
  return isBrowser ? { boxShadow: `0 ${elevation / 2}px ${elevation}px #00000033` } : { elevation };
};

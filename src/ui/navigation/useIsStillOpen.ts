import { type NavigationState, type PartialState, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { navigationRef } from "./navigationRef";

type State = NavigationState | PartialState<NavigationState>;

const holds = ({ routes }: State, wanted: string): boolean =>
  routes.some(({ key, state }) => key === wanted || (state !== undefined && holds(state, wanted)));

/**
 * Gives the function that tells, also once the calling screen is gone, whether it is still open, be it
 * below others. All stacks are asked from the outermost one, since one that has gone with its own screen
 * still gives its last state. While the whole app is taken away, nothing counts as closed.
 */
export const useIsStillOpen = () => {
  const { key } = useRoute();
  return useCallback(() => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return !state || holds(state, key);
  }, [key]);
};

import type { RootState } from "@/state/RootState";
import { store } from "@/state/store";

/** Resolves when the state is as wanted, at once if it is already. */
export const stateReached = async (isReached: (state: RootState) => boolean): Promise<void> => {
  if (isReached(store.getState())) return;
  await new Promise<void>((resolve) => {
    const unsubscribe = store.subscribe(() => {
      if (!isReached(store.getState())) return;
      unsubscribe();
      resolve();
    });
  });
};

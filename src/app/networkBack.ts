import { store } from "@/state/store";

export const isOffline = () => store.getState().system.isOffline;

/** Resolves when the device is connected, at once if it is already. */
export const networkBack = async (): Promise<void> => {
  if (!isOffline()) return;
  await new Promise<void>((resolve) => {
    const unsubscribe = store.subscribe(() => {
      if (isOffline()) return;
      unsubscribe();
      resolve();
    });
  });
};

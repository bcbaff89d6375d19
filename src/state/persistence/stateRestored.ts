import type { Persistor } from "redux-persist";

/** Settles when the stored record has been taken over into the store. */
export const stateRestored = (persistor: Persistor) =>
  new Promise<void>((resolve) => {
    const resolveWhenRestored = () => {
      if (!persistor.getState().bootstrapped) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = persistor.subscribe(resolveWhenRestored);
    resolveWhenRestored();
  });

import { configureStore } from "@reduxjs/toolkit";
import { keepStateStored } from "./persistence/keepStateStored";
import { rootReducer } from "./rootReducer";

/** Starts restoring the stored state at once. The app has one store; tests make their own. */
export function createAppStore() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware({ immutableCheck: false }),
  });
  return { store, ...keepStateStored(store) };
}

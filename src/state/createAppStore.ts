import { configureStore } from "@reduxjs/toolkit";
import {
  FLUSH,
  PAUSE,
  PERSIST,
  PURGE,
  persistReducer,
  persistStore,
  REGISTER,
  REHYDRATE,
} from "redux-persist";
import { createPersistConfig } from "./persistence/createPersistConfig";
import { rootReducer } from "./rootReducer";

/** Starts restoring the stored record at once. The app has one store; tests make their own. */
export function createAppStore() {
  const initialState = rootReducer(undefined, { type: "createAppStore" });
  // Written into the call below, the state's type would be lost.
  const reducer = persistReducer(createPersistConfig(initialState), rootReducer);
  const store = configureStore({
    reducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: false,
        serializableCheck: {
          ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER],
        },
      }),
  });
  return { store, persistor: persistStore(store) };
}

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
import { createStateStorage } from "./persistence/createStateStorage";
import { stateRestored } from "./persistence/stateRestored";
import { withTakenOverLists } from "./persistence/takeOverLists";
import { writeInTime } from "./persistence/writeInTime";
import { rootReducer } from "./rootReducer";

/** Starts restoring the stored record at once. The app has one store; tests make their own. */
export function createAppStore() {
  const initialState = rootReducer(undefined, { type: "createAppStore" });
  const storage = createStateStorage();
  // Written into the call below, the state's type would be lost.
  const reducer = persistReducer(
    createPersistConfig(initialState, storage),
    withTakenOverLists(rootReducer),
  );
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
  const persistor = persistStore(store);
  void stateRestored(persistor).then(() => {
    storage.connect(store);
    writeInTime(store, storage.writeAtOnce);
  });
  return { store, persistor, writeState: storage.writeAtOnce };
}

import type { PersistConfig } from "redux-persist";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import type { RootState } from "../RootState";
import type { StateStorage } from "./createStateStorage";
import { keepUsableState } from "./keepUsableState";
import { mergeRestoredState } from "./mergeRestoredState";
import { migrateStoredState, STATE_VERSION } from "./migrateStoredState";

export function createPersistConfig(
  initialState: RootState,
  storage: StateStorage,
): PersistConfig<RootState> {
  async function restore() {
    const stored = await storage.getItem();
    return stored && keepUsableState(migrateStoredState(stored), initialState);
  }

  return {
    key: STATE_RECORD_KEY,
    keyPrefix: "",
    version: STATE_VERSION,
    blacklist: ["ui"],
    storage,
    // The storage turns the state into texts, once.
    serialize: false,
    getStoredState: restore as PersistConfig<RootState>["getStoredState"],
    stateReconciler: (stored, _state, inMemory) => mergeRestoredState(stored, inMemory),
    // A slow read must not end in an empty state that then replaces the stored one.
    timeout: 0,
  };
}

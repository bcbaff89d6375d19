import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import { persistMigrations } from "./persistMigrations";
import type { StoredState } from "./StoredState";

export const STATE_VERSION = 4;

/** Records from the time before versions were written. */
const NO_VERSION = -1;

/** A migration that fails leaves the record as it was: the check after it keeps what still fits. */
export function migrateStoredState(stored: StoredState): StoredState {
  const written = isRecord(stored._persist) ? stored._persist.version : undefined;
  const writtenVersion = typeof written === "number" ? written : NO_VERSION;

  return Object.entries(persistMigrations).reduce((state, [number, migrate]) => {
    if (Number(number) <= writtenVersion || Number(number) > STATE_VERSION) return state;
    try {
      return migrate(state);
    } catch (error) {
      logError({ functionName: `restore>migration${number}`, error });
      return state;
    }
  }, stored);
}

import type { Store } from "@reduxjs/toolkit";
import { getAppState, subscribeToAppState } from "@/services/platform/appState";
import { logError } from "@/services/platform/logging";
import { connectToOtherTabs, persistentStorage } from "@/services/platform/storage";
import type { RootState } from "../RootState";
import { replaceState } from "../rootReducer";
import { createPacedTask } from "./createPacedTask";
import { keepUsableState } from "./keepUsableState";
import { mergeRestoredState } from "./mergeRestoredState";
import { migrateStoredState } from "./migrateStoredState";
import { parseStoredText, readStoredState } from "./readStoredState";
import { type StoredPart, storedParts, withList, wouldLoseEntries } from "./storedParts";
import { tellNotStored } from "./tellNotStored";

/** What storage and store held when they last met. They differ by what only other tabs have changed. */
interface Known {
  text: string | null;
  stored?: unknown;
  own?: unknown;
}

const merge = (part: StoredPart, base: unknown, own: unknown, others: unknown) =>
  others === undefined ? own : part.merge(base, own, others);

/**
 * Restores the stored state, and from then on stores what changes. Other tabs' changes stay in the
 * storage; those of the long lists come into the store, too.
 */
export function keepStateStored(store: Store<RootState>) {
  const known = new Map<StoredPart, Known>();
  const changedByOthers = new Set<string>();
  let hasToldOfLoss = false;

  const getKnown = (part: StoredPart): Known => known.get(part) ?? { text: null };

  async function restore(): Promise<void> {
    const found = await Promise.all(
      storedParts.map(async (part) => {
        const text = await persistentStorage.getItem(part.key);
        return { part, text, value: parseStoredText(part.key, text) };
      }),
    );
    if (found.every(({ text }) => text === null)) return;
    const stored = readStoredState(new Map(found.map(({ part, value }) => [part.key, value])));
    const inMemory = store.getState();
    const usable = keepUsableState(migrateStoredState(stored), inMemory);
    store.dispatch(replaceState(mergeRestoredState(usable, inMemory)));
    for (const { part, text, value } of found) known.set(part, { text, stored: value, own: value });
  }

  function isOutdated(part: StoredPart): boolean {
    const { own, stored } = getKnown(part);
    return (
      changedByOthers.has(part.key) ||
      merge(part, own, part.select(store.getState()), stored) !== stored
    );
  }

  async function synchronise(): Promise<void> {
    const parts = storedParts.filter(isOutdated);
    if (parts.length === 0) return;

    const met = new Map<StoredPart, Known>();
    const written: [key: string, text: string][] = [];
    const keys = parts.map(({ key }) => key);
    await persistentStorage.changeItems(keys, (texts) => {
      parts.forEach((part, index) => {
        const last = getKnown(part);
        let text = texts[index] ?? null;
        const others =
          text === last.text ? last.stored : part.read(parseStoredText(part.key, text));
        const own = part.select(store.getState());
        const stored = merge(part, last.own, own, others);
        if (stored !== others) {
          text = JSON.stringify(stored);
          written.push([part.key, text]);
        }
        met.set(part, { text, stored, own });
      });
      return written;
    });
    if (written.length > 0) tellOtherTabs(written.map(([key]) => key));

    let state = store.getState();
    for (const [part, { text, stored, own }] of met) {
      changedByOthers.delete(part.key);
      known.set(part, { text, stored, own: part.longList ? stored : own });
      if (part.longList && stored !== own) {
        state = withList(state, part.longList, part.merge(own, part.select(state), stored));
      }
    }
    if (state !== store.getState()) store.dispatch(replaceState(state));
  }

  /** Once, until a write succeeds again. */
  function tellOfLoss(): void {
    const state = store.getState();
    const isLoss = storedParts.some((part) =>
      wouldLoseEntries(part, part.select(state), getKnown(part).stored),
    );
    if (isLoss && !hasToldOfLoss) tellNotStored();
    hasToldOfLoss ||= isLoss;
  }

  const restoring = restore();
  const restored = restoring.catch((error) => logError({ functionName: "restore", error }));

  const write = createPacedTask(async () => {
    try {
      // What couldn't be restored must not be written over.
      await restoring;
      await synchronise();
      hasToldOfLoss = false;
    } catch (error) {
      tellOfLoss();
      throw error;
    }
  });
  // The storage records what fails, and the next change tries again.
  const start = (isUrgent: boolean) => void write(isUrgent).catch(() => {});

  const tellOtherTabs = connectToOtherTabs((keys) => {
    for (const { key, longList } of storedParts) {
      if (longList && keys.includes(key)) changedByOthers.add(key);
    }
    start(true);
  });

  let { bookings, bookingHistory } = store.getState();
  store.subscribe(() => {
    const before = [bookings.data, bookingHistory.data];
    ({ bookings, bookingHistory } = store.getState());
    // Passengers take a booking for stored when its card is there, and in the background a phone's
    // timers stand still.
    start(
      bookings.data !== before[0] ||
        bookingHistory.data !== before[1] ||
        getAppState() !== "active",
    );
  });
  subscribeToAppState((state) => {
    if (state !== "active") start(true);
  });
  start(false);

  return {
    /** Settles when the store holds what was stored, or when that can't be had. */
    restored,
    /** Settles when everything that the store holds has been written. */
    writeState: () => write(true),
  };
}

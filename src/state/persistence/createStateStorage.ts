import { isRecord } from "@/common/isRecord";
import { wait } from "@/common/wait";
import { logError } from "@/services/platform/logging";
import {
  connectToOtherTabs,
  persistentStorage,
  STATE_RECORD_KEY,
} from "@/services/platform/storage";
import type { RootState } from "../RootState";
import { getStorageKey, longLists } from "./longLists";
import type { StoredState } from "./StoredState";
import { type StoredPart, storedParts, wouldLoseEntries } from "./storedParts";
import { takeOverLists } from "./takeOverLists";
import { tellNotStored } from "./tellNotStored";

interface ConnectedStore {
  getState: () => RootState;
  dispatch: (action: ReturnType<typeof takeOverLists>) => unknown;
}

/** What storage and memory held when they last met. They differ by what only other tabs have changed. */
interface Known {
  text: string | null;
  stored?: unknown;
  own?: unknown;
}

/** Writing takes at most a fifth of the time, however much is stored. */
const REST_AFTER_WRITING = 4;
const LONGEST_REST = 1000;

function parse(key: string, text: string | null): unknown {
  try {
    return text === null ? undefined : JSON.parse(text);
  } catch (error) {
    logError({ functionName: "restore>parse", error, additionalInfo: { key } });
    return undefined;
  }
}

/** Earlier versions of the app wrote every slice as a text of its own inside the record. */
function readTable(name: string, value: unknown): StoredState | undefined {
  try {
    const fields = typeof value === "string" ? JSON.parse(value) : value;
    if (isRecord(fields)) return fields;
    throw new TypeError("Something else is stored in its place");
  } catch (error) {
    logError({ functionName: "restore>readTable", error, additionalInfo: { table: name } });
    return undefined;
  }
}

function readOthersText({ key, longList }: StoredPart, text: string | null): unknown {
  const value = parse(key, text);
  if (longList) return longList.read(value);
  return isRecord(value) ? value : undefined;
}

/**
 * Reads and writes the stored state: one record with all that is small, and an entry for each long
 * list. Written is only what has changed here, and into what other tabs have left there meanwhile.
 * Their changes of the lists come into the store.
 */
export function createStateStorage() {
  const known = new Map<StoredPart, Known>();
  let store: ConnectedStore;
  let open = () => {};
  let previous = new Promise<void>((resolve) => {
    open = resolve;
  });
  let queuedWrite: Promise<void> | undefined;
  let restUntil = 0;
  let isUrgent = false;
  let endRest = () => {};
  let hasToldOfLoss = false;

  const getKnown = (part: StoredPart): Known => known.get(part) ?? { text: null };

  const merge = (part: StoredPart, current: unknown, { own, stored }: Known) =>
    stored === undefined ? current : part.merge(own, current, stored);

  const withStoredText = (part: StoredPart, text: string | null): Known => {
    const before = getKnown(part);
    return text === before.text
      ? before
      : { text, stored: readOthersText(part, text), own: before.own };
  };

  /** One step after the other, since each starts from what the one before has left. */
  function enqueue(step: () => Promise<void>): Promise<void> {
    const done = previous.then(step);
    previous = done.catch(() => undefined);
    return done;
  }

  async function getItem(): Promise<StoredState | undefined> {
    const texts = await Promise.all(storedParts.map(({ key }) => persistentStorage.getItem(key)));
    if (texts.every((text) => text === null)) return undefined;
    const values = new Map(
      storedParts.map(({ key }, index) => [key, parse(key, texts[index] ?? null)]),
    );

    const record = readTable(STATE_RECORD_KEY, values.get(STATE_RECORD_KEY) ?? {}) ?? {};
    const state: Record<string, StoredState | undefined> = {};
    for (const [slice, value] of Object.entries(record)) state[slice] = readTable(slice, value);
    let isOutdated = false;
    for (const longList of longLists) {
      const { slice, field } = longList;
      const list = values.get(getStorageKey(longList));
      // Earlier versions kept the lists inside the record.
      if (state[slice] && field in state[slice]) isOutdated = true;
      else if (list !== undefined) state[slice] = { ...state[slice], [field]: list };
    }

    storedParts.forEach((part, index) => {
      const value = isOutdated ? undefined : values.get(part.key);
      known.set(part, { text: texts[index] ?? null, stored: value, own: value });
    });
    return state;
  }

  function takeOver(parts: readonly StoredPart[]): void {
    const state = store.getState();
    const lists = parts.flatMap((part) => {
      const { text, stored, own } = getKnown(part);
      if (!part.longList || stored === undefined || stored === own) return [];
      const { slice, field } = part.longList;
      const list = part.merge(own, part.select(state), stored);
      known.set(part, { text, stored, own: stored });
      return { slice, field, list };
    });
    if (lists.length > 0) store.dispatch(takeOverLists(lists));
  }

  const tellOtherTabs = connectToOtherTabs((keys) => {
    const parts = storedParts.filter(({ key, longList }) => longList && keys.includes(key));
    const read = (texts: (string | null)[]) => {
      parts.forEach((part, index) => {
        known.set(part, withStoredText(part, texts[index] ?? null));
      });
      return [];
    };
    enqueue(async () => {
      // A read that fails here, in a tab that wakes, mustn't count as a storage that can't be read.
      await persistentStorage.changeItems(
        parts.map(({ key }) => key),
        read,
      );
      takeOver(parts);
      // The storage records what fails, and the next write reads again.
    }).catch(() => {});
  });

  async function writeChanges(): Promise<void> {
    const state = store.getState();
    const changed = storedParts.filter((part) => {
      const before = getKnown(part);
      return (
        before.stored === undefined || merge(part, part.select(state), before) !== before.stored
      );
    });
    if (changed.length === 0) return;

    const written = new Map<StoredPart, Known>();
    const keys = changed.map(({ key }) => key);
    await persistentStorage.changeItems(keys, (texts) =>
      changed.map((part, index) => {
        const own = part.select(state);
        const before = withStoredText(part, texts[index] ?? null);
        const stored = merge(part, own, before);
        const text = JSON.stringify(stored);
        written.set(part, { text, stored, own });
        return [part.key, text];
      }),
    );
    for (const [part, now] of written) known.set(part, now);
    tellOtherTabs(keys);
    takeOver(changed);
  }

  /** Once, until a write succeeds again. */
  function tellOfLoss(): void {
    const state = store.getState();
    const isLoss = storedParts.some((part) =>
      wouldLoseEntries(part, part.select(state), getKnown(part).stored),
    );
    if (!isLoss || hasToldOfLoss) return;
    hasToldOfLoss = true;
    tellNotStored();
  }

  async function rest(): Promise<void> {
    const pause = restUntil - Date.now();
    if (isUrgent || pause <= 0) return;
    await Promise.race([
      wait(pause),
      new Promise<void>((resolve) => {
        endRest = resolve;
      }),
    ]);
  }

  /** Changes that come while a write waits for its turn go with it. */
  function setItem(): Promise<void> {
    queuedWrite ??= enqueue(async () => {
      await rest();
      queuedWrite = undefined;
      isUrgent = false;

      const start = Date.now();
      try {
        await writeChanges();
        hasToldOfLoss = false;
      } catch (error) {
        tellOfLoss();
        throw error;
      } finally {
        const end = Date.now();
        restUntil = end + Math.min((end - start) * REST_AFTER_WRITING, LONGEST_REST);
      }
    });
    return queuedWrite;
  }

  return {
    getItem,
    setItem,
    removeItem: async () => {
      for (const { key } of storedParts) await persistentStorage.removeItem(key);
      known.clear();
    },
    /** Doesn't rest before. */
    writeAtOnce: (): Promise<void> => {
      isUrgent = true;
      endRest();
      return setItem();
    },
    /** Called when the stored state is in the store: nothing is written or taken over before. */
    connect: (restoredStore: ConnectedStore): void => {
      store = restoredStore;
      open();
    },
  };
}

export type StateStorage = ReturnType<typeof createStateStorage>;

import { abortAfter } from "@/common/abortAfter";
import { getBuildVariable } from "@/common/buildVariables";
import { createListeners } from "@/common/createListeners";
import { isValueOfObject } from "@/common/objects";
import { logError } from "@/services/platform/logging";
import { getSettingsStore } from "@/services/platform/settings";
import { type ConfigKey, ConfigValues } from "./ConfigValues";
import { getConfigDefault } from "./getConfigDefault";

const DOCUMENT = "document";
const LONGEST_FETCH = 30_000;

const store = () => getSettingsStore("remoteConfig");

type ConfigDocument = Readonly<Record<string, string>>;

/** Entries whose value isn't a text are skipped and recorded; anything but a JSON object throws. */
const parseConfigDocument = (text: string): ConfigDocument => {
  const document: unknown = JSON.parse(text);
  if (typeof document !== "object" || document === null || Array.isArray(document)) {
    throw new Error("The remote configuration is not a JSON object");
  }

  const entries = Object.entries(document);
  const brokenKeys = entries.filter(([, value]) => typeof value !== "string").map(([key]) => key);
  if (brokenKeys.length > 0) {
    logError({
      functionName: "parseConfigDocument",
      error: "values that are not texts were skipped",
      additionalInfo: { keys: brokenKeys },
    });
  }
  return Object.fromEntries(entries.filter(([key]) => !brokenKeys.includes(key)));
};

let active: ConfigDocument | undefined;
let version = 0;
let minimumFetchInterval = 0;
let lastFetch = Number.NEGATIVE_INFINITY;
const activations = createListeners();

const readStored = (): ConfigDocument => {
  try {
    return parseConfigDocument(store().getText(DOCUMENT) ?? "{}");
  } catch (error) {
    logError({ functionName: "remoteConfig>readStored", error });
    return {};
  }
};

const getActive = (): ConfigDocument => {
  active ??= readStored();
  return active;
};

const fetchDocument = (): Promise<ConfigDocument> =>
  abortAfter(LONGEST_FETCH, async (signal) => {
    const response = await fetch(getBuildVariable("REMOTE_CONFIG_URL"), {
      cache: "no-store",
      signal,
    });
    if (!response.ok) throw new Error(`The remote configuration answered ${response.status}`);
    const document = parseConfigDocument(await response.text());
    // Taken over, it would leave the next start without a single address.
    if (!Object.keys(document).some((key) => isValueOfObject(ConfigValues, key))) {
      throw new Error("The remote configuration has no known key");
    }
    return document;
  });

/**
 * The service behind the configuration: one JSON document of texts, fetched over HTTP and kept
 * on the device for the next start.
 */
export const remoteConfig = {
  getString: (key: ConfigKey): string =>
    Object.hasOwn(getActive(), key) ? (getActive()[key] ?? "") : getConfigDefault(key),

  /** Resolves with whether values came that weren't in force before. */
  fetchAndActivate: async (): Promise<boolean> => {
    if (Date.now() - lastFetch < minimumFetchInterval) return false;

    const fetched = await fetchDocument();
    const isFirst = !remoteConfig.isFetched();
    lastFetch = Date.now();
    const text = JSON.stringify(fetched);
    if (text === JSON.stringify(getActive())) {
      // From now on they count as those of this start.
      if (isFirst) activations.notify();
      return false;
    }

    active = fetched;
    version += 1;
    activations.notify();
    store().set(DOCUMENT, text);
    return true;
  },

  /** Whether the values are those of this start; before they may be of any age. */
  isFetched: (): boolean => lastFetch > Number.NEGATIVE_INFINITY,

  setMinimumFetchInterval: async (milliseconds: number): Promise<void> => {
    minimumFetchInterval = milliseconds;
  },

  /** Counts the activations of new values. */
  getVersion: (): number => version,

  subscribe: activations.subscribe,
};

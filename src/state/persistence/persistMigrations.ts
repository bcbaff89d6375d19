import { deviceLocalDateToDateOnly } from "@/common/dates";
import { isRecord } from "@/common/isRecord";
import {
  type BoardingPassStorePassenger,
  generateBoardingPassId,
} from "@/features/boarding-passes";
import { initialLoadingPopUp } from "../ui/uiSlice";
import { convertEntries } from "./convertEntries";
import type { StoredState } from "./StoredState";

type Migration = (state: StoredState) => StoredState;

/** Rewrites one slice; a record that lacks it is left as it is. */
const inSlice =
  (slice: string, migrate: (stored: Record<string, unknown>) => object): Migration =>
  (state) => {
    const stored = state[slice];
    return isRecord(stored) ? { ...state, [slice]: migrate(stored) } : { ...state };
  };

type Timestamp = string | number | null;

interface TimestampedSearch {
  data: Record<string, unknown> & { outboundTimestamp?: Timestamp; inboundTimestamp?: Timestamp };
}

const toDateOnly = (timestamp: Timestamp | undefined, dateOnly: unknown) =>
  timestamp ? deviceLocalDateToDateOnly(new Date(timestamp)) : dateOnly;

/** Brings a stored record to the version of its key, from the version before. */
export const persistMigrations: Record<number, Migration> = {
  0: (state) => ({ ...state }),

  1: inSlice("boardingpasses", ({ boardingPasses }) => ({
    boardingPasses: convertEntries(
      "boardingPasses",
      boardingPasses,
      (stored: BoardingPassStorePassenger) => ({
        ...stored,
        id: generateBoardingPassId(stored, stored.pass),
      }),
    ),
  })),

  2: inSlice("ui", (ui) => ({ ...ui, loadingPopUp: initialLoadingPopUp })),

  3: inSlice("flightSearch", (flightSearch) => ({
    ...flightSearch,
    recentSearches: convertEntries(
      "recentSearches",
      flightSearch.recentSearches,
      (search: TimestampedSearch) => {
        const { outboundTimestamp, inboundTimestamp, ...data } = search.data;
        data.outboundDate = toDateOnly(outboundTimestamp, data.outboundDate);
        data.inboundDate = toDateOnly(inboundTimestamp, data.inboundDate);
        return { ...search, data };
      },
    ),
  })),

  4: inSlice("flightSearch", ({ monthMatrix: _, ...flightSearch }) => flightSearch),
};

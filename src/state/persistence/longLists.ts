import { isBoardingPassStorePassenger } from "@/features/boarding-passes";
import {
  isBookingRetrieval,
  isLegCheckInSummary,
  setUnusableDetailsAside,
} from "@/features/bookings";
import { isRecentSearch } from "@/features/flight-search";
import { isInboxEntry } from "@/features/inbox";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import type { RootState } from "../RootState";

export interface LongList {
  slice: keyof RootState;
  field: string;
  /** What tells the entries apart. */
  idField: string;
  /** Entries for which this is false are skipped at the restore. */
  isEntry: (value: unknown) => boolean;
  /** What can be kept of such an entry all the same. */
  mend?: (value: unknown) => unknown;
}

/**
 * Lists that grow with use. Each is stored apart from the rest of the state, so that a change of a
 * flag doesn't write hundreds of bookings again.
 */
export const longLists: LongList[] = [
  {
    slice: "bookingHistory",
    field: "data",
    idField: "bookingRef",
    isEntry: isBookingRetrieval,
    mend: setUnusableDetailsAside,
  },
  {
    slice: "bookings",
    field: "data",
    idField: "bookingRef",
    isEntry: isBookingRetrieval,
    mend: setUnusableDetailsAside,
  },
  {
    slice: "bookings",
    field: "legCheckInSummaries",
    idField: "_legID",
    isEntry: isLegCheckInSummary,
  },
  {
    slice: "boardingpasses",
    field: "boardingPasses",
    idField: "id",
    isEntry: isBoardingPassStorePassenger,
  },
  { slice: "inbox", field: "entries", idField: "id", isEntry: isInboxEntry },
  { slice: "flightSearch", field: "recentSearches", idField: "_id", isEntry: isRecentSearch },
];

export const getStorageKey = ({ slice, field }: LongList) =>
  `${STATE_RECORD_KEY}/${slice}/${field}`;

import { checkedBy, type Schema } from "@/common/schemas";
import { isBoardingPassStorePassenger } from "@/features/boarding-passes";
import { isLegCheckInSummary, readBookingRetrieval } from "@/features/bookings";
import { isRecentSearch } from "@/features/flight-search";
import { isInboxEntry } from "@/features/inbox";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import type { RootState } from "../RootState";

export interface LongList {
  slice: keyof RootState;
  field: string;
  /** What tells the entries apart. */
  idField: string;
  /** Entries of which this gives nothing are skipped at the restore; it may mend others. */
  read: Schema<unknown>;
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
    read: readBookingRetrieval,
  },
  {
    slice: "bookings",
    field: "data",
    idField: "bookingRef",
    read: readBookingRetrieval,
  },
  {
    slice: "bookings",
    field: "legCheckInSummaries",
    idField: "_legID",
    read: checkedBy(isLegCheckInSummary),
  },
  {
    slice: "boardingpasses",
    field: "boardingPasses",
    idField: "id",
    read: checkedBy(isBoardingPassStorePassenger),
  },
  { slice: "inbox", field: "entries", idField: "id", read: checkedBy(isInboxEntry) },
  {
    slice: "flightSearch",
    field: "recentSearches",
    idField: "_id",
    read: checkedBy(isRecentSearch),
  },
];

export const getStorageKey = ({ slice, field }: LongList) =>
  `${STATE_RECORD_KEY}/${slice}/${field}`;

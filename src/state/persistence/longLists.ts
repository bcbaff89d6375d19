import { isRecord } from "@/common/isRecord";
import type { Schema } from "@/common/schemas";
import { readBoardingPassStorePassenger } from "@/features/boarding-passes";
import { readBookingRetrieval, readLegCheckInSummary } from "@/features/bookings";
import { readHandedOverCart, readRecentSearch } from "@/features/flight-search";
import { readInboxEntry } from "@/features/inbox";
import { entriesOf } from "@/services/entriesOf";
import { STATE_RECORD_KEY } from "@/services/platform/storage";
import type { RootState } from "../RootState";

export interface LongList {
  slice: keyof RootState;
  field: string;
  /** What tells the entries apart. */
  getID: (entry: Record<string, unknown>) => unknown;
  read: Schema<unknown[]>;
  /** Passengers rely on an added entry being there without a network, too. */
  isReliedOn?: boolean;
}

/**
 * Lists that grow with use, or that several tabs change. Each is stored apart from the rest of the
 * state, so that a change of a flag doesn't write hundreds of bookings again.
 */
export const longLists: LongList[] = [
  {
    slice: "bookingHistory",
    field: "data",
    getID: ({ bookingRef }) => bookingRef,
    read: entriesOf("restore>bookingHistory", readBookingRetrieval),
  },
  {
    slice: "bookings",
    field: "data",
    getID: ({ bookingRef }) => bookingRef,
    read: entriesOf("restore>bookings", readBookingRetrieval),
    isReliedOn: true,
  },
  {
    slice: "bookings",
    field: "legCheckInSummaries",
    getID: ({ _legID }) => _legID,
    read: entriesOf("restore>legCheckInSummaries", readLegCheckInSummary),
  },
  {
    slice: "boardingpasses",
    field: "boardingPasses",
    // A ticket may hold for a flight on several days, and from each airport on its way.
    getID: ({ id, pass }) =>
      [id, ...(isRecord(pass) ? [pass.departureDate, pass.originAirportCode] : [])].join(" "),
    read: entriesOf("restore>boardingPasses", readBoardingPassStorePassenger),
    isReliedOn: true,
  },
  {
    slice: "inbox",
    field: "entries",
    getID: ({ id }) => id,
    read: entriesOf("restore>inbox", readInboxEntry),
  },
  {
    slice: "flightSearch",
    field: "recentSearches",
    getID: ({ _id }) => _id,
    read: entriesOf("restore>recentSearches", readRecentSearch),
  },
  {
    slice: "flightSearch",
    field: "handedOverCarts",
    getID: ({ id }) => id,
    read: entriesOf("restore>handedOverCarts", readHandedOverCart),
  },
];

export const getStorageKey = ({ slice, field }: LongList) =>
  `${STATE_RECORD_KEY}/${slice}/${field}`;

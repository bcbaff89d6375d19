import type { BookingRetrieval } from "../records/BookingRetrieval";

export interface Refresh {
  /** References of the bookings that have moved to the history. */
  archivedRefs: string[];
  refreshed: BookingRetrieval[];
}

/** Bookings that the refresh doesn't know were added meanwhile; those it alone knows were removed. */
export function applyRefresh(
  records: readonly BookingRetrieval[],
  { archivedRefs, refreshed }: Refresh,
): BookingRetrieval[] {
  const archived = new Set(archivedRefs);
  const refreshedByRef = new Map(refreshed.map((record) => [record.bookingRef, record]));
  return records
    .filter(({ bookingRef }) => !archived.has(bookingRef))
    .map((record) => refreshedByRef.get(record.bookingRef) ?? record);
}

import type { BookingRetrieval } from "./BookingRetrieval";

/** Exact duplicates of the record go with it. */
export function withoutRecord(
  records: readonly BookingRetrieval[],
  removed: BookingRetrieval,
): BookingRetrieval[] {
  const text = JSON.stringify(removed);
  return records.filter(
    (record) => record.bookingRef !== removed.bookingRef || JSON.stringify(record) !== text,
  );
}

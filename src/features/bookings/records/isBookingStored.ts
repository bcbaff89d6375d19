import type { BookingRetrieval } from "./BookingRetrieval";
import { isBookingPresent } from "./isBookingPresent";

/** A booking whose details are set aside has no card; it can be added again. */
export const isBookingStored = (
  records: readonly BookingRetrieval[],
  reference: string | undefined,
): boolean =>
  records.some((record) => !record._unusableDetails && isBookingPresent(record, reference));

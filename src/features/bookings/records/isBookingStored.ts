import type { BookingDetails } from "./BookingDetails";
import type { BookingRetrieval } from "./BookingRetrieval";
import { getReservationCodes } from "./getBookingAlphaNumericRef";
import { isBookingPresent } from "./isBookingPresent";

/** A booking whose details are set aside has no card; it can be added again. */
export const isBookingStored = (
  records: readonly BookingRetrieval[],
  reference: string | undefined,
): boolean =>
  records.some((record) => !record._unusableDetails && isBookingPresent(record, reference));

/** The same booking can be found under codes that its stored record doesn't know. */
export const areDetailsStored = (
  records: readonly BookingRetrieval[],
  details: BookingDetails,
): boolean =>
  [details.reference.reference, ...getReservationCodes(details)].some((code) =>
    isBookingStored(records, code),
  );

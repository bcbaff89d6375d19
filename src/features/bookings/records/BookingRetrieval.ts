import { isRecord } from "@/common/isRecord";
import { type Fitting, filledText, recordOf, text } from "@/common/schemas";
import { type BookingDetails, readBookingDetails } from "./BookingDetails";

const readStoredFields = recordOf(
  { bookingRef: filledText },
  {
    surname: text,
    /** Calendar day "yyyy-MM-dd" by which the services find the booking. */
    flightDate: text,
    tourOperator: text,
    _lastUpdated: text,
    _enteredBookingRef: text,
  },
);

/** One stored booking. */
export type BookingRetrieval = Fitting<typeof readStoredFields> & {
  /** Absent while they are set aside. */
  bookingDetails?: BookingDetails;
  /** What was stored as details and can't be used, empty for none; the next refresh brings better ones. */
  _unusableDetails?: unknown;
};

/** The booking's own code, when details of which nothing is certain tell one. */
export function readReference(details: unknown): string | undefined {
  const reference = isRecord(details) && isRecord(details.reference) && details.reference.reference;
  return filledText(reference);
}

/** A stored booking that can't be drawn is kept with its details set aside, so that a refresh can mend it. */
export function readBookingRetrieval(stored: unknown): BookingRetrieval | undefined {
  if (!isRecord(stored)) return undefined;
  const bookingRef = filledText(stored.bookingRef) ?? readReference(stored.bookingDetails);
  const record: BookingRetrieval | undefined = readStoredFields(
    bookingRef === stored.bookingRef ? stored : { ...stored, bookingRef },
  );
  if (!record) return undefined;
  const { bookingDetails, ...others } = record;
  const usable = readBookingDetails(bookingDetails);
  if (usable) return usable === bookingDetails ? record : { ...others, bookingDetails: usable };
  const isSetAside = bookingDetails === undefined && Boolean(others._unusableDetails);
  return isSetAside ? record : { ...others, _unusableDetails: bookingDetails ?? {} };
}

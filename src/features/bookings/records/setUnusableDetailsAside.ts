import { isRecord } from "@/common/isRecord";
import type { BookingRetrieval } from "./BookingRetrieval";

const isCode = (value: unknown): value is string => typeof value === "string" && value !== "";

/** The booking's own code, when details of which nothing is certain tell one. */
export function readReference(details: unknown): string | undefined {
  const reference = isRecord(details) && isRecord(details.reference) && details.reference.reference;
  return isCode(reference) ? reference : undefined;
}

/** Keeps a stored booking that can't be drawn, so that a refresh can mend it. */
export function setUnusableDetailsAside(stored: unknown): BookingRetrieval | undefined {
  if (!isRecord(stored)) return undefined;
  const { bookingDetails, ...record } = stored;
  const bookingRef = isCode(record.bookingRef) ? record.bookingRef : readReference(bookingDetails);
  if (bookingRef === undefined) return undefined;
  return { ...record, bookingRef, _unusableDetails: bookingDetails ?? {} } as BookingRetrieval;
}

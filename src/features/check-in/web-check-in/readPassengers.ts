import { isRecord } from "@/common/isRecord";
import type { BoardingPassPassenger, PassData } from "@/features/boarding-passes";
import { logError } from "@/services/platform/logging";

/** Says only what kind of thing it was: the rest may hold names and ticket numbers. */
const recordUnreadable = (kind: "passenger" | "boarding pass"): [] => {
  logError({ functionName: "readPassengers", error: `The page sent an unreadable ${kind}` });
  return [];
};

const isText = (value: unknown): value is string => typeof value === "string";
const isPass = (value: unknown): value is PassData => isRecord(value);

const readPassenger = (entry: unknown): BoardingPassPassenger[] => {
  if (!isRecord(entry)) return recordUnreadable("passenger");
  const { firstName, lastName } = entry;
  const bookingReference = entry.bookingReference ?? "";
  const received = entry.passes ?? [];
  if (!Array.isArray(received)) return recordUnreadable("passenger");
  if (received.length === 0) return [];
  if (!isText(firstName) || !isText(lastName) || !isText(bookingReference)) {
    return recordUnreadable("passenger");
  }
  const passes = received.flatMap((pass) =>
    isPass(pass) ? [pass] : recordUnreadable("boarding pass"),
  );
  return passes.length > 0 ? [{ firstName, lastName, bookingReference, passes }] : [];
};

/** The passengers who got boarding passes. What can't be read is recorded and left out. */
export const readPassengers = (entries: readonly unknown[]): BoardingPassPassenger[] =>
  entries.flatMap(readPassenger);

import { addSpacesBetween } from "@/common/texts";
import type { BookingPax } from "./BookingPax";

type Named = Pick<BookingPax, "firstName" | "lastName">;

export const getPassengerName = ({ firstName, lastName }: Named): string =>
  addSpacesBetween([firstName, lastName]);

/** Whether two full names, joined in the same way, are the same person's. */
export const isSameName = (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase();

/**
 * Takes the first entry of that name out of the list, so that, taken in turn, the nth entry of a name goes
 * to the nth passenger of that name.
 */
export function takeByName<Entry>(
  entries: Entry[],
  name: string,
  getName: (entry: Entry) => string,
): Entry | undefined {
  const place = entries.findIndex((entry) => isSameName(getName(entry), name));
  return place < 0 ? undefined : entries.splice(place, 1)[0];
}

import { addSpacesBetween } from "@/common/texts";
import type { BookingPax } from "./BookingPax";

type Named = Pick<BookingPax, "firstName" | "lastName">;

export const getPassengerName = ({ firstName, lastName }: Named): string =>
  addSpacesBetween([firstName, lastName]);

/** Whether two full names, joined in the same way, are the same person's. */
export const isSameName = (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase();

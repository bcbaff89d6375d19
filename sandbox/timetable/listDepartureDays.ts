import { addDays, format } from "date-fns";
import { findRoute } from "./findRoute";
import { isFlownOn } from "./isFlownOn";

/** Flights are sold from tomorrow and for eleven months. */
const SOLD_DAYS = 335;

/** Whether flights of a day ("yyyy-MM-dd") are on sale. */
export const isOnSale = (day: string, now = new Date()): boolean =>
  day > format(now, "yyyy-MM-dd") && day <= format(addDays(now, SOLD_DAYS), "yyyy-MM-dd");

/** The days ("yyyy-MM-dd") on which a journey can begin at one of the origins, the first day first. */
export const listDepartureDays = (
  originIds: string[],
  destinationIds: string[],
  now = new Date(),
): string[] => {
  const legs = originIds.flatMap((origin) =>
    destinationIds.flatMap((destination) => {
      const [from, to] = findRoute(origin, destination) ?? [];
      return from && to ? [{ from, to }] : [];
    }),
  );
  return Array.from({ length: SOLD_DAYS }, (_, index) =>
    format(addDays(now, index + 1), "yyyy-MM-dd"),
  ).filter((day) => legs.some(({ from, to }) => isFlownOn(from, to, day, now)));
};

import { addMonths, startOfMonth } from "date-fns";
import { findLimitedRoute } from "./limitedRoutes";

/** Whether flights leave from one airport to another on a day ("yyyy-MM-dd") of the origin's calendar. */
export const isFlownOn = (
  originId: string,
  destinationId: string,
  day: string,
  now = new Date(),
): boolean => {
  const route = findLimitedRoute(originId, destinationId);
  if (!route) return true;
  const date = new Date(`${day}T12:00:00`);
  const { weekdays, startsInMonths } = route;
  const hasSeason = !startsInMonths || date >= startOfMonth(addMonths(now, startsInMonths));
  return hasSeason && weekdays.includes(date.getDay());
};

import type { Flight } from "../trips";
import { scheduleJourney } from "../trips/scheduleJourney";
import type { Schedule } from "./listSchedules";

export interface RouteOnDay {
  origin: string;
  destination: string;
  /** "yyyy-MM-dd" by the calendar of the origin. */
  departureDate: string;
}

/** The flights of one day. */
export const scheduleDay = (
  schedules: Schedule[],
  { origin: from, destination: to, departureDate }: RouteOnDay,
): Flight[] => {
  const day = new Date(`${departureDate}T12:00:00Z`);
  return schedules.flatMap(({ at, ...schedule }) =>
    scheduleJourney([{ ...schedule, from, to, departs: { inDays: 0, at } }], day),
  );
};

import { scheduleJourney } from "./scheduleJourney";
import type { Trip } from "./Trip";
import { tripPlans } from "./tripPlans";

/** The named trips, dated relative to now. Made once per start or reset, so that their times stand still. */
export const buildTrips = (now = new Date()): Trip[] =>
  tripPlans.map(({ journeys, ...trip }) => ({
    ...structuredClone(trip),
    journeys: journeys.map((flights) => scheduleJourney(flights, now)),
  }));

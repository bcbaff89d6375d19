import { scheduleJourney } from "./scheduleJourney";
import type { Trip } from "./Trip";
import { tripPlans } from "./tripPlans";

const checkInAll = ({ journeys: [outbound = []], passengers }: Trip) => {
  for (const flight of outbound) flight.checkedIn = passengers.map((_, index) => index);
};

/** The named trips, dated relative to now. Made once per start or reset, so that their times stand still. */
export const buildTrips = (now = new Date()): Trip[] =>
  tripPlans.map(({ journeys, isCheckedIn, ...trip }) => {
    const built: Trip = {
      ...structuredClone(trip),
      journeys: journeys.map((flights) => scheduleJourney(flights, now)),
    };
    if (isCheckedIn) checkInAll(built);
    return built;
  });

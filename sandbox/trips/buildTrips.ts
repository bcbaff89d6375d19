import { checkIn } from "./checkIn";
import { disruptedTripPlans } from "./disruptedTripPlans";
import { scheduleJourney } from "./scheduleJourney";
import type { Trip } from "./Trip";
import { tripPlans } from "./tripPlans";

/** The named trips, dated relative to now. Made once per start or reset, so that their times stand still. */
export const buildTrips = (now = new Date()): Trip[] =>
  [...tripPlans, ...disruptedTripPlans].map(({ journeys, isCheckedIn, ...trip }) => {
    const built: Trip = {
      ...structuredClone(trip),
      journeys: journeys.map((flights) => scheduleJourney(flights, now)),
    };
    if (isCheckedIn) checkIn(built, [...built.passengers.keys()], built.journeys[0]);
    return built;
  });

/*
 * Turns the relative plans of both lists into trips with real times, all counted from one moment,
 * so that the flights and ages of one build agree. Check-in marks come last, since they are set on
 * the finished flights.
 */
import { format, subMonths } from "date-fns";
import { checkIn } from "./checkIn";
import { disruptedTripPlans } from "./disruptedTripPlans";
import { scheduleJourney } from "./scheduleJourney";
import type { Passenger, Trip } from "./Trip";
import { type PassengerPlan, tripPlans } from "./tripPlans";

const describePassenger = ({ ageInMonths, ...passenger }: PassengerPlan, now: Date): Passenger => ({
  ...structuredClone(passenger),
  ...(ageInMonths !== undefined && {
    dateOfBirth: format(subMonths(now, ageInMonths), "yyyy-MM-dd"),
  }),
});

/** The named trips, dated relative to now. Made once per start or reset, so that their times stand still. */
export const buildTrips = (now = new Date()): Trip[] =>
  [...tripPlans, ...disruptedTripPlans].map(({ journeys, passengers, isCheckedIn, ...trip }) => {
    const built: Trip = {
      ...trip,
      passengers: passengers.map((passenger) => describePassenger(passenger, now)),
      journeys: journeys.map((flights) => scheduleJourney(flights, now)),
    };
    // The outbound flights are named here because checkIn would otherwise take only those open
    // now, and the first one of "in-the-air" left four hours ago.
    if (isCheckedIn) checkIn(built, [...built.passengers.keys()], built.journeys[0]);
    return built;
  });

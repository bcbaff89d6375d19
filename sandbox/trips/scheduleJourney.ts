/*
 * Turns the plans of one journey into flights with local times. Plans are worked through in flying
 * order: the departure is found as a moment, the minutes of the flight are added, and only then
 * are both written in the clock of their own airport. The arrival is carried on to the next plan,
 * which may count from it.
 */
import { TZDate } from "@date-fns/tz";
import { addDays, addHours, addMinutes, format, roundToNearestMinutes, set } from "date-fns";
import { findPlace } from "../network";
import type { Flight } from "./Trip";

/** When a flight leaves: hours from now, a local time some days ahead, or minutes after the flight before. */
export type DepartureRule =
  { inHours: number } | { inDays: number; at: `${number}:${number}` } | { afterMinutes: number };

export interface FlightPlan
  extends Partial<
    Pick<Flight, "cabin" | "gates" | "extras" | "partnerRecordLocator" | "delay" | "isCancelled">
  > {
  /** Carrier and flight number under which it is sold, as "QV 1402". */
  flight: string;
  /** The same for the airline that flies. */
  operatedBy: string;
  from: string;
  to: string;
  departs: DepartureRule;
  minutes: number;
  aircraft: string;
  /** Lands there on the way, so many minutes after the start and for so many minutes. */
  stop?: { airport: string; afterMinutes: number; minutes: number };
}

const atAirport = (instant: Date, airport: string) =>
  new TZDate(instant, findPlace(airport).timezone);

/** The airport's own clock, with its offset. */
export const toLocalText = (instant: Date, airport: string) =>
  format(atAirport(instant, airport), "yyyy-MM-dd'T'HH:mm:ssXXX");

const departureOf = ({ departs, from }: FlightPlan, now: Date, previousArrival: Date): Date => {
  if ("afterMinutes" in departs) return addMinutes(previousArrival, departs.afterMinutes);
  if ("inHours" in departs) {
    // Rounding moves the departure by up to two and a half minutes, so it isn't exactly the hours
    // asked for.
    return roundToNearestMinutes(addHours(now, departs.inHours), { nearestTo: 5 });
  }
  const [hours, minutes] = departs.at.split(":").map(Number);
  // Days are counted on the departure airport's calendar: at 20:00 UTC it is 03:00 of the next day
  // in Bangkok, and the count starts from there. The date keeps its zone, so the time set below is
  // the airport's too.
  const day = addDays(atAirport(now, from), departs.inDays);
  return set(day, { hours, minutes, seconds: 0, milliseconds: 0 });
};

const scheduleStop = ({ stop }: FlightPlan, departure: Date): Pick<Flight, "stop"> => {
  if (!stop) return {};
  const { airport, afterMinutes, minutes } = stop;
  // Counted from the start of the whole flight, whose own minutes include the stop: leaving at
  // 17:30, with 45 and 65 minutes, it lands at 18:15 and goes on at 19:20 by the same clock.
  const arrival = addMinutes(departure, afterMinutes);
  return {
    stop: {
      airport,
      arrival: toLocalText(arrival, airport),
      departure: toLocalText(addMinutes(arrival, minutes), airport),
    },
  };
};

const splitFlight = (flight: string) => {
  const [carrier = "", flightNumber = ""] = flight.split(" ");
  return { carrier, flightNumber };
};

export const scheduleJourney = (plans: FlightPlan[], now: Date): Flight[] => {
  let previousArrival = now;
  return plans.map((plan) => {
    const departure = departureOf(plan, now, previousArrival);
    const arrival = addMinutes(departure, plan.minutes);
    // The planned arrival, without any delay. In "in-the-air" the first flight left 240 minutes
    // ago and took 55, so the next one, 95 minutes later, left 90 minutes ago.
    previousArrival = arrival;
    const sold = splitFlight(plan.flight);
    const flown = splitFlight(plan.operatedBy);
    return {
      ...sold,
      operatingCarrier: flown.carrier,
      operatingFlightNumber: flown.flightNumber,
      origin: plan.from,
      destination: plan.to,
      departure: toLocalText(departure, plan.from),
      arrival: toLocalText(arrival, plan.to),
      aircraft: plan.aircraft,
      ...scheduleStop(plan, departure),
      cabin: plan.cabin ?? "ECONOMY",
      ...(plan.gates && { gates: plan.gates }),
      ...(plan.delay && { delay: plan.delay }),
      ...(plan.isCancelled && { isCancelled: true }),
      ...(plan.partnerRecordLocator && { partnerRecordLocator: plan.partnerRecordLocator }),
      checkedIn: [],
      seats: {},
      extras: structuredClone(plan.extras ?? []),
    };
  });
};

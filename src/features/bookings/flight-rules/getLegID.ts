import { removeTime } from "@/common/dates";
import type { BookingLeg } from "../records/BookingJourney";
import { getFlightName } from "../records/getFlightName";

type Leg = Pick<BookingLeg, "carrier" | "flightNumber" | "departure" | "origin">;

/** Key of the leg's check-in summary. Its day is that of the departure airport, as the service tells it. */
export function getLegID(leg: Leg): string;
export function getLegID(leg: Leg | undefined): string | undefined;
export function getLegID(leg: Leg | undefined): string | undefined {
  return leg && getFlightName(leg) + removeTime(leg.departure) + leg.origin;
}

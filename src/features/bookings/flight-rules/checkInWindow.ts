import { logError } from "@/services/platform/logging";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingLeg } from "../records/BookingJourney";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getExpectedDeparture } from "./expectedTimes";
import { addHoursTo, roundToMinute, toInstant } from "./instants";
import { isFlightCancelled } from "./isFlightCancelled";

type LegToCheckIn = Pick<
  BookingLeg,
  "departure" | "estimatedDepartureTime" | "isCancelled" | "operationalState"
>;

/** Both in hours before the departure. */
interface CheckInWindow {
  hoursBeforeStart?: number;
  hoursBeforeEnd?: number;
}

/**
 * Hours before departure at which the airline's own online check-in opens. At about that time the entry of
 * contact details ends, too, and the loading of boarding passes and gates begins.
 */
export const getCheckInTimeWindow = () => 24;

/** Both ends count as inside. It opens by the schedule, and a late flight keeps it open. */
export function legCanCheckIn(
  leg: LegToCheckIn | undefined,
  window: CheckInWindow = {},
  now = new Date(),
): boolean {
  if (!leg || isFlightCancelled(leg)) return false;
  const { hoursBeforeStart = getCheckInTimeWindow(), hoursBeforeEnd = 0 } = window;
  const departure = roundToMinute(toInstant(leg.departure));
  if (Number.isNaN(departure)) {
    const additionalInfo = { departure: leg.departure, ...window };
    logError({ functionName: "legCanCheckIn", error: "unreadable departure", additionalInfo });
    return false;
  }
  const start = roundToMinute(now);
  return (
    addHoursTo(start, hoursBeforeEnd) <= roundToMinute(getExpectedDeparture(leg)) &&
    departure <= addHoursTo(start, hoursBeforeStart)
  );
}

/** Whether the airline's own online check-in is open for any flight of the booking. */
export const isCheckInOpen = (booking: BookingDetails | undefined, now = new Date()): boolean =>
  getFlightSegments(booking).some(({ legs }) =>
    legs.some((leg) => legCanCheckIn(leg, undefined, now)),
  );

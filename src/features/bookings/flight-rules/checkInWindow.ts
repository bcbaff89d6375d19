import { logError } from "@/services/platform/logging";
import { getDurationUntilNextDeparture } from "./getDurationUntilNextDeparture";
import { addHoursTo, roundToMinute, toInstant } from "./instants";

interface LegToCheckIn {
  departure: string;
  isCancelled?: boolean | null;
}

/** Both in hours before the departure. */
interface CheckInWindow {
  hoursBeforeStart?: number;
  hoursBeforeEnd?: number;
}

/** Hours before departure at which the airline's own online check-in opens. */
export const getCheckInTimeWindow = () => 24;

/** Both ends count as inside. */
export function legCanCheckIn(
  leg: LegToCheckIn | undefined,
  window: CheckInWindow = {},
  now = new Date(),
): boolean {
  if (!leg || leg.isCancelled) return false;
  const { hoursBeforeStart = getCheckInTimeWindow(), hoursBeforeEnd = 0 } = window;
  const departure = roundToMinute(toInstant(leg.departure));
  if (Number.isNaN(departure)) {
    const additionalInfo = { departure: leg.departure, ...window };
    logError({ functionName: "legCanCheckIn", error: "unreadable departure", additionalInfo });
    return false;
  }
  const start = roundToMinute(now);
  return (
    addHoursTo(start, hoursBeforeEnd) <= departure &&
    departure <= addHoursTo(start, hoursBeforeStart)
  );
}

/** Follows the countdown: neither the departure's own minute nor a full day ahead is inside. */
export function inCheckInTimeWindow(
  leg: { departure: string } | undefined,
  now = new Date(),
): boolean {
  const duration = getDurationUntilNextDeparture(leg, now);
  return duration?.type === "hours-mins" && duration.majorUnits < getCheckInTimeWindow();
}

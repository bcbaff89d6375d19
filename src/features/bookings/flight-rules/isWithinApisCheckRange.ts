/*
 * Tells whether at least APIS_CHECKIN_RANGE whole hours remain before a departure, given as text
 * or Date.
 */
import { APIS_CHECKIN_RANGE } from "@/common/constants";
import { logger } from "@/services/platform/logging";
import { toInstant, wholeHoursUntil } from "./instants";

/** Whether there is still time to give advance passenger information. */
export function isWithinApisCheckRange(departure: string | Date, now = new Date()): boolean {
  const instant = typeof departure === "string" ? toInstant(departure) : departure.getTime();
  // An unreadable departure counts as out of range and leaves a warning.
  if (Number.isNaN(instant)) {
    logger.warn(`isWithinApisCheckRange received ${departure} instead of a date`);
    return false;
  }
  return wholeHoursUntil(instant, now) >= APIS_CHECKIN_RANGE;
}

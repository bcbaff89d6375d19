import { intervalToDuration } from "date-fns/intervalToDuration";
import { logDebugInfo } from "@/services/platform/logging";
import { roundToMinute, toInstant } from "./instants";

/** The two largest units in which a countdown is told. */
export interface DurationUntilNextDeparture {
  type: "years-months" | "months-days" | "days-hours" | "hours-mins";
  majorUnits: number;
  minorUnits: number;
}

export const UtilLegErrorMessages = {
  DEPATURE_BEFORE_CURRENT_DATE: "Depature date cannot be before current date",
} as const;

/** Months and days are those of the device's calendar. Absent in the minute of the departure and after it. */
export function getDurationUntilNextDeparture(
  leg: { departure: string } | undefined,
  now = new Date(),
): DurationUntilNextDeparture | undefined {
  if (!leg) return undefined;
  const start = roundToMinute(now);
  const end = roundToMinute(toInstant(leg.departure));
  if (end < start) {
    logDebugInfo("durationUntilNextLeg", UtilLegErrorMessages.DEPATURE_BEFORE_CURRENT_DATE);
    return undefined;
  }

  const { years, months, days, hours, minutes } = intervalToDuration({ start, end });
  if (years) return { type: "years-months", majorUnits: years, minorUnits: months ?? 0 };
  if (months) return { type: "months-days", majorUnits: months, minorUnits: days ?? 0 };
  if (days) return { type: "days-hours", majorUnits: days, minorUnits: hours ?? 0 };
  if (!hours && !minutes) return undefined;
  return { type: "hours-mins", majorUnits: hours ?? 0, minorUnits: minutes ?? 0 };
}

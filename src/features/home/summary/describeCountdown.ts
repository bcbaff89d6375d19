/*
 * Turns a duration into two numbers with text keys, shared by the drawn countdown and its spoken
 * form.
 */
import type { getDurationUntilNextDeparture } from "@/features/bookings";

export type DurationUntilNextDeparture = ReturnType<typeof getDurationUntilNextDeparture>;

/** Both numbers of a countdown with the text keys of their units. */
export const describeCountdown = (duration: DurationUntilNextDeparture) => {
  // Without a duration the countdown stands at 0 hours and 0 minutes.
  const { type, majorUnits = 0, minorUnits = 0 } = duration ?? { type: "hours-mins" as const };
  const [major, minor] = (
    {
      "years-months": ["years", "months"],
      "months-days": ["months", "days"],
      "days-hours": ["days", "hours"],
      "hours-mins": ["hours", "minutes"],
    } as const
  )[type];
  // For days-hours with 3 and 4 this gives 3 with general:days and 4 with general:hours.
  return [
    { value: majorUnits, unit: `general:${major}` },
    { value: minorUnits, unit: `general:${minor}` },
  ] as const;
};

/*
 * Pins the limits of the time rules for a leg: check-in, countdown, passenger information, landing
 * and the refresh of the check-in summary. Each call gets the same fixed now, except those for a
 * missing leg, whose answer doesn't depend on it.
 */
import { add, type Duration, sub } from "date-fns";
import { legCanCheckIn } from "./checkInWindow";
import { getDurationUntilNextDeparture } from "./getDurationUntilNextDeparture";
import { isCheckInSummaryDue } from "./isCheckInSummaryDue";
import { isLanded } from "./isLanded";
import { isWithinApisCheckRange } from "./isWithinApisCheckRange";

/**
 * The ten seconds past the minute let the rows below tell a difference in seconds from one in
 * minutes.
 */
const now = new Date("2025-06-10T12:00:10Z");
const leg = (ahead: Duration) => ({ departure: add(now, ahead).toISOString() });

/**
 * Another window than the default, closing hours before departure instead of at it.
 */
const sisterAirline = { hoursBeforeStart: 48, hoursBeforeEnd: 4 };

// Seconds within the same minute don't count: 24 hours and 19 seconds ahead is 12:00:29 and still
// open, while a whole minute more is too early. Likewise a departure ten seconds ago is open and
// one a minute ago is not. Both ends of the sister airline's window belong to it.
test.each<[Duration, boolean, typeof sisterAirline | undefined]>([
  [{ hours: 24 }, true, undefined],
  [{ hours: 24, minutes: 1 }, false, undefined],
  [{ hours: 24, seconds: 19 }, true, undefined],
  [{ seconds: -10 }, true, undefined],
  [{ minutes: -1 }, false, undefined],
  [{ hours: 48 }, true, sisterAirline],
  [{ hours: 4 }, true, sisterAirline],
  [{ hours: 3, minutes: 59 }, false, sisterAirline],
])("check-in %j before departure: %s", (ahead, isOpen, window) => {
  expect(legCanCheckIn(leg(ahead), window, now)).toBe(isOpen);
  // Cancelling closes the check-in at any time within the window.
  expect(legCanCheckIn({ ...leg(ahead), isCancelled: true }, window, now)).toBe(false);
});

// The schedule decides when check-in opens, the estimate when it ends. In the first row the
// estimate of 26 hours alone would still be too early.
test.each<[string, Duration, Duration, boolean]>([
  ["has opened by the schedule", { hours: 23 }, { hours: 26 }, true],
  ["stays open while the flight waits", { hours: -2 }, { minutes: 30 }, true],
  ["ends when the flight has left", { hours: -2 }, { minutes: -5 }, false],
])("the check-in of a late flight %s", (_rule, scheduled, expected, isOpen) => {
  const late = { ...leg(scheduled), estimatedDepartureTime: leg(expected).departure };
  expect(legCanCheckIn(late, undefined, now)).toBe(isOpen);
});

test("no check-in for an unreadable departure", () => {
  expect(legCanCheckIn({ departure: "soon" }, undefined, now)).toBe(false);
  expect(legCanCheckIn(undefined)).toBe(false);
});

// Only the two largest units are told, so the 30 minutes of the third row are dropped. The minor
// unit may be 0, as after exactly one month.
test.each<[Duration, string, number, number]>([
  [{ years: 2, months: 3 }, "years-months", 2, 3],
  [{ months: 1 }, "months-days", 1, 0],
  [{ days: 1, hours: 2, minutes: 30 }, "days-hours", 1, 2],
  [{ minutes: 45 }, "hours-mins", 0, 45],
])("the countdown of %j is told in %s", (ahead, type, majorUnits, minorUnits) => {
  const duration = getDurationUntilNextDeparture(leg(ahead), now);
  expect(duration).toEqual({ type, majorUnits, minorUnits });
});

test("advance passenger information is offered up to 72 whole hours before departure", () => {
  expect(isWithinApisCheckRange(leg({ hours: 72 }).departure, now)).toBe(true);
  // A minute less leaves 71 whole hours, which is below the limit.
  expect(isWithinApisCheckRange(leg({ hours: 71, minutes: 59 }).departure, now)).toBe(false);
  expect(isWithinApisCheckRange("soon", now)).toBe(false);
});

test("a flight has landed after its arrival", () => {
  // This arrival is 12:00:00 in UTC, ten seconds before now.
  expect(isLanded({ arrival: "2025-06-10T14:00:00+02:00" }, now)).toBe(true);
  // An arrival at this very moment hasn't landed yet.
  expect(isLanded({ arrival: now.toISOString() }, now)).toBe(false);
  expect(isLanded(undefined)).toBe(false);
});

test("a late flight lands when it is expected, an early one counts by its schedule", () => {
  const arrival = sub(now, { hours: 1 }).toISOString();
  const isLandedAt = (estimate: Date | string) =>
    isLanded({ arrival, estimatedArrivalTime: new Date(estimate).toISOString() }, now);
  expect(isLandedAt(add(now, { minutes: 1 }))).toBe(false);
  expect(isLandedAt(sub(now, { minutes: 1 }))).toBe(true);
  // Estimated an hour ago but planned in five minutes: the later of the two counts.
  const early = { arrival: add(now, { minutes: 5 }).toISOString(), estimatedArrivalTime: arrival };
  expect(isLanded(early, now)).toBe(false);
  // An unreadable estimate leaves the planned arrival to decide.
  expect(isLanded({ arrival, estimatedArrivalTime: "late" }, now)).toBe(true);
});

// The columns are the planned departure, the estimated one, the age of the summary in minutes and
// the answer. Less than a day ahead, a summary is due when there is none or when it is 10 minutes
// old. The last two rows differ only in the estimate, which makes a leg planned for two hours ago
// count again.
test.each<[Duration, Duration | undefined, number | undefined, boolean]>([
  [{ hours: 23, minutes: 59 }, undefined, 9, false],
  [{ hours: 23, minutes: 59 }, undefined, 10, true],
  [{ hours: 5 }, undefined, undefined, true],
  [{ hours: 30 }, undefined, undefined, false],
  [{ hours: -2 }, undefined, 20, false],
  [{ hours: -2 }, { hours: 1 }, 20, true],
])("a leg leaving in %j, by estimate in %j, with a gate %s minutes old: %s", (...row) => {
  const [ahead, estimate, age, isDue] = row;
  const late = estimate && { estimatedDepartureTime: leg(estimate).departure };
  const summary =
    age === undefined ? undefined : { _lastUpdated: sub(now, { minutes: age }).toISOString() };
  expect(isCheckInSummaryDue({ ...leg(ahead), ...late }, summary, now)).toBe(isDue);
});

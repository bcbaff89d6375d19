/*
 * Checks the time limits of the check-in refresh and of the magazines button. All times are
 * offsets from one fixed moment, which is also passed to the functions, so the running clock can't
 * shift a case across its limit.
 */
import { getFlightSegments } from "../records/getFlightJourneys";
import { createBooking } from "../testing/createBooking";
import { isCheckInStatusDue } from "./isCheckInStatusDue";
import { isTimeForMagazines } from "./isTimeForMagazines";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const now = new Date();
const at = (milliseconds: number) => new Date(now.getTime() + milliseconds).toISOString();

// The ages 10 and 9.9 stand on both sides of the limit: exactly ten minutes is already old. The
// first journey lies 100 hours back, so the answer depends on the second.
test.each([
  ["is not known", 22, undefined, true],
  ["is ten minutes old", 22, 10, true],
  ["is nine minutes old", 22, 9.9, false],
  ["is old, but no flight can be checked in", 25, 60, false],
  ["is old, and every flight has departed", -1, 60, false],
])("a check-in status that %s", (_what, hours, age, isDue) => {
  const _lastUpdated = age === undefined ? undefined : at(-age * MINUTE);
  const booking = { ...createBooking({ journeys: [[-100], [hours]] }), _lastUpdated };
  expect(isCheckInStatusDue(booking, now)).toBe(isDue);
});

test.each([
  ["is late", -1, { estimatedDepartureTime: at(HOUR) }, true],
  ["was cancelled", 5, { isCancelled: true }, false],
])("an old check-in status of a flight that %s", (_what, hours, change, isDue) => {
  const booking = createBooking({ journeys: [[hours]] });
  const [segment] = getFlightSegments(booking.bookingDetails);
  // Changes the leg inside the booking just created. The late flight should have left an hour ago
  // but is expected in an hour, so it still counts.
  Object.assign(segment?.legs[0] ?? {}, change);
  expect(isCheckInStatusDue(booking, now)).toBe(isDue);
});

// Part hours are cut off towards zero: 24.5 counts as 24 and -48.5 as -48, both just inside.
test.each([
  [25, false],
  [24.5, true],
  [-48.5, true],
  [-49, false],
])("magazines %s hours before departure: %s", (hours, isTime) => {
  expect(isTimeForMagazines(at(hours * HOUR), now)).toBe(isTime);
});

/*
 * Checks when a booking still asks for passenger information, by what its passengers lack and by
 * the hours left until departure.
 */
import { apisRequiredForBooking } from "./apisRequiredForBooking";

const HOUR = 3_600_000;

/**
 * Departure is counted from the present, as the function under test takes the current time by
 * default.
 */
const ask = (hours: number, ...paxes: object[]) => {
  const departure = new Date(Date.now() + hours * HOUR).toISOString();
  const booking = { items: [{ flightJourneys: [{ departure }] }], paxes };
  return apisRequiredForBooking(booking as never);
};

// 73 hours are early enough and 71 too late, so the limit lies between them.
test.each([
  ["passport data are missing", 73, { isDocs: true }, true],
  ["the address is missing", 73, { isDocs: true, isDocsComplete: true, isDoca: true }, true],
  ["nothing is missing", 73, { isDocs: true, isDocsComplete: true }, false],
  ["the airline calls it complete", 73, { isDocs: true, apisCompleted: true }, false],
  ["it is too late", 71, { isDocs: true }, false],
])("when %s", (_when, hours, passenger, isRequired) => {
  // The empty passenger in front owes nothing, so the result shows that later passengers count
  // too.
  expect(ask(hours, {}, passenger)).toBe(isRequired);
});

test("no booking owes nothing", () => {
  expect(apisRequiredForBooking(undefined)).toBe(false);
});

/*
 * Tests which gate getLatestGate prefers when the check-in summary and the booking differ. Ages
 * are given in minutes before a fixed moment, so the results don't depend on the clock.
 */
import { getLatestGate } from "./getLatestGate";

const now = new Date("2025-06-10T12:00:00Z");
const getTime = (minutesAgo: number) => new Date(now.getTime() - minutesAgo * 60_000).toISOString();

const createSummary = (gate: string, age: number) => ({
  flightLegInformation: {
    marketingCarrier: "QV",
    flightNumber: "1504",
    departureDate: "2025-06-10",
    departureAirport: "FRA",
    gate,
  },
  _lastUpdated: getTime(age),
});

const getGate = (summaryGate: string, itsAge: number, bookingGate: string, ageOfAnswer: number) =>
  getLatestGate(
    {
      leg: { legDOTStatus: { gate: bookingGate } },
      booking: { _receivedAt: getTime(ageOfAnswer) },
      summary: createSummary(summaryGate, itsAge),
    },
    now,
  );

// A summary is fresh for less than ten minutes: at 9 it wins even over a booking received just
// now, at 10 it loses to one of 9. Once it is old, the newer of the two wins, unless that one
// names no gate.
test.each([
  ["is fresh", "A1", 9, "B2", 0, "A1"],
  ["is older than the booking", "A1", 10, "B2", 9, "B2"],
  ["is old, but the booking even older", "A1", 60, "B2", 61, "A1"],
  ["is old, while the booking names none", "A1", 60, "", 0, "A1"],
  ["names none", "", 0, "B2", 60, "B2"],
])("when the check-in system's gate %s", (_case, ofSummary, itsAge, ofBooking, age, gate) => {
  expect(getGate(ofSummary, itsAge, ofBooking, age)).toBe(gate);
});

test("the gate of a flight that a newer answer didn't tell about is as old as its own answer", () => {
  // The leg's own 61 minutes count, not the booking's 0, so the summary of 60 minutes ago is the
  // newer one.
  const leg = { legDOTStatus: { gate: "B2" }, _receivedAt: getTime(61) };
  const booking = { _receivedAt: getTime(0) };
  expect(getLatestGate({ leg, booking, summary: createSummary("A1", 60) }, now)).toBe("A1");
});

test("a gate that only one of them has ever told counts", () => {
  // Without dates neither is newer; the summary is asked first, and the booking's gate fills in.
  const leg = { legDOTStatus: { gate: "B2" } };
  expect(getLatestGate({ leg, booking: {}, summary: undefined }, now)).toBe("B2");
  expect(getLatestGate({ leg: undefined, booking: undefined, summary: undefined }, now)).toBe(
    undefined,
  );
});

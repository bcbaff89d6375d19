/*
 * Drives the check-in summary thunk with a real bookings store against the sandbox server, and
 * compares what the server was asked, what the thunk returned and what the store kept. One sandbox
 * serves every test here, so state on it carries over. Tests that count requests therefore call
 * takeRequests first to empty the log, and tests that script an answer call scriptAnswers without
 * arguments once they have used it.
 */
import { fetchCheckInSummary } from "./fetchCheckInSummary";
import { getLegID } from "./flight-rules/getLegID";
import { getLegsFromBooking } from "./flight-rules/getLegsFromBooking";
import type { BookingLeg } from "./records/BookingJourney";
import { readLegCheckInSummary } from "./records/LegCheckInSummary";
import { removeBooking } from "./removeBooking";
import { selectCheckInSummaryByLeg } from "./selectCheckInSummaryByLeg";
import { connectTrips } from "./testing/connectTrips";
import { createBooking } from "./testing/createBooking";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  sandbox = await connectTrips();
});

const summaries = "/api/checkin";

/**
 * The hours run from now to the departure, so a negative number gives a leg that has left. The
 * changes are laid over the finished leg and may contradict its other fields, which the late leg
 * below relies on.
 */
const getLeg = (hours: number, changes: Partial<BookingLeg> = {}): BookingLeg => {
  const [leg] = getLegsFromBooking(createBooking({ journeys: [[hours]] }).bookingDetails);
  if (!leg) throw new Error("The example has no leg.");
  return { ...leg, ...changes };
};

test("the gate of a flight is stored once and found again by its leg", async () => {
  const store = createBookingsStore();
  await sandbox.addTrip("family", store);
  const [record] = store.getState().bookings.data;
  const [leg] = record?.bookingDetails ? getLegsFromBooking(record.bookingDetails) : [];
  if (!leg) throw new Error("The trip has no leg.");

  // Awaited one after the other, so the second request is not refused as a duplicate. The single
  // entry afterwards shows that a repeated answer for a leg does not add to the list.
  await store.dispatch(fetchCheckInSummary(leg)).unwrap();
  await store.dispatch(fetchCheckInSummary(leg)).unwrap();

  expect(store.getState().bookings.legCheckInSummaries).toHaveLength(1);
  const summary = selectCheckInSummaryByLeg(leg)(store.getState());
  expect(summary?.flightLegInformation.gate).toBe(leg.legDOTStatus?.gate);
  expect(selectCheckInSummaryByLeg(undefined)(store.getState())).toBeUndefined();

  // Removing the booking has to take the summaries of its legs along.
  await store.dispatch(removeBooking(record?.bookingRef ?? ""));
  expect(store.getState().bookings.legCheckInSummaries).toEqual([]);
});

test("a gate that is no text is left out, fresh and stored, and the terminal stays", async () => {
  const leg = getLeg(5);
  const flightLegInformation = {
    marketingCarrier: "QV",
    flightNumber: "1504",
    departureDate: leg.departure.slice(0, 10),
    departureAirport: "FRA",
    gate: { name: "C04" },
    terminalName: "1",
  };
  await sandbox.scriptAnswers({
    path: summaries,
    body: { code: "200", message: "", data: { flightLegInformation } },
  });
  // Takes the gate out and keeps the rest, which is what both ways of reading have to yield.
  const { gate: _, ...readable } = flightLegInformation;

  const received = await createBookingsStore().dispatch(fetchCheckInSummary(leg)).unwrap();
  // Withdrawn before the expectations, so that a failing one does not leave the scripted answer to
  // later tests.
  await sandbox.scriptAnswers();
  expect(received?.flightLegInformation).toEqual(readable);
  // The stored form bears the leg's ID beside the data. It goes through readLegCheckInSummary
  // directly, without a request.
  const stored = { flightLegInformation, _legID: getLegID(leg) };
  expect(readLegCheckInSummary(stored)?.flightLegInformation).toEqual(readable);
});

test("asks with the day of the departure airport", async () => {
  const departure = new Date(Date.now() + 36 * 3_600_000);
  // Moving the clock back ten hours and writing the offset -10:00 keeps the same instant: 06:00Z
  // becomes 20:00-10:00 of the day before. The request has to name that local day.
  const inHawaii = new Date(departure.getTime() - 10 * 3_600_000).toISOString();
  const leg = getLeg(36, { departure: inHawaii.replace("Z", "-10:00"), carrier: "qv" });
  await sandbox.takeRequests();

  await createBookingsStore().dispatch(fetchCheckInSummary(leg));

  expect((await sandbox.takeRequests())[0]?.query).toEqual({
    marketingCarrier: "qv",
    flightNumber: "1504",
    departureDate: inHawaii.slice(0, 10),
    airportCode: "FRA",
  });
});

test("a leg is asked for once at a time, also when it is late", async () => {
  const store = createBookingsStore();
  // Planned for an hour ago but expected in an hour, so the estimated time has to decide that it
  // may still be asked for.
  const late = getLeg(-1, { estimatedDepartureTime: getLeg(1).departure });
  // The delay keeps the first request running while the others are dispatched.
  await sandbox.scriptAnswers({ path: summaries, status: 404, delayMs: 50 });
  await sandbox.takeRequests();

  // Three dispatches make two requests: the copy of the late leg is another object with the same
  // leg ID, while the third leg has its own flight number.
  await Promise.all(
    [late, { ...late }, getLeg(5, { flightNumber: "1505" })].map((leg) =>
      store.dispatch(fetchCheckInSummary(leg)),
    ),
  );
  expect(await sandbox.takeRequests()).toHaveLength(2);
  // Once the answer is in, even a 404, the same leg can be asked for again.
  await store.dispatch(fetchCheckInSummary(late));
  expect(await sandbox.takeRequests()).toHaveLength(1);
  await sandbox.scriptAnswers();
});

test.each([
  ["too early", 73.5, "QV"],
  ["departed", -0.1, "QV"],
  ["of a carrier unknown to the check-in system", 5, "OS"],
])("a leg that is %s is not asked for", async (_, hours, carrier) => {
  const store = createBookingsStore();
  await sandbox.takeRequests();
  // The unwrap would throw on a rejection, so it also shows that a leg left out counts as a
  // success without a summary.
  await store.dispatch(fetchCheckInSummary(getLeg(hours, { carrier }))).unwrap();
  expect(await sandbox.takeRequests()).toEqual([]);
  expect(store.getState().bookings.legCheckInSummaries).toEqual([]);
});

test.each([
  [{ status: 204 }, { httpStatus: 204 }],
  [
    { status: 404, body: { code: "X", message: "?" } },
    { httpStatus: 404, responseCode: "X", message: "?" },
  ],
  [{ drop: true }, {}],
])("the answer %j is a failure", async (answer, failure) => {
  await sandbox.scriptAnswers({ path: summaries, ...answer });
  // Not unwrapped, because the rejected action itself is compared. Its payload is set only when
  // the thunk rejects with a value; a thrown Error would leave it undefined, so even the dropped
  // connection has to yield an object.
  const result = await createBookingsStore().dispatch(fetchCheckInSummary(getLeg(5)));
  await sandbox.scriptAnswers();
  expect([result.meta.requestStatus, result.payload]).toEqual(["rejected", failure]);
});

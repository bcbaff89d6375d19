/*
 * Runs the import against a real store and the app's storage, with a sandbox answering in place of
 * the booking service. Each test puts old data under the two storage keys, starts the import
 * through run, then looks at the store and at whether the keys are still there. A deleted key
 * means that its stage went through to the end, a kept one that the next start will try again. The
 * sandbox and the storage are shared by the tests, so both are reset before each.
 */
import type { BookingRetrieval } from "@/features/bookings";
import { fetchBookings } from "@/features/bookings";
import { connectTrips } from "@/features/bookings/testing/connectTrips";
import { createBooking } from "@/features/bookings/testing/createBooking";
import { createBookingsStore } from "@/features/bookings/testing/createBookingsStore";
import { logError } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";
import { importOldData } from "./importOldData";

// Only logError is replaced, since the last test looks at its calls; the rest of the logging
// module stays real.
jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

const BOOKINGS = "@booking-retrievals";
const PASSES = "@boarding-passes";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  sandbox = await connectTrips();
});

beforeEach(async () => {
  // What one test leaves under a key would otherwise be imported by the next.
  for (const key of [BOOKINGS, PASSES]) await persistentStorage.removeItem(key);
  // Called without arguments, this also undoes answers that a test has scripted, such as the
  // dropped network of the first one.
  await sandbox.scriptAnswers();
  jest.mocked(logError).mockClear();
});

/**
 * A string is stored as it is, so that a test can put down broken JSON; anything else is
 * serialised.
 */
const store = (key: string, value: unknown) =>
  persistentStorage.setItem(key, typeof value === "string" ? value : JSON.stringify(value));
const isKept = async (key: string) => (await persistentStorage.getItem(key)) !== null;

/**
 * Passing the app of an earlier run stands for a second start with the same state. By default
 * writing the state succeeds at once.
 */
const run = async (app = createBookingsStore(), writeState = async () => {}) => {
  await app.dispatch(importOldData(writeState));
  return app;
};

/** As the previous version kept a booking that it had found. */
const createOldRecord = async (name: string): Promise<Partial<BookingRetrieval>> => {
  // The result has no bookingDetails, so the import has nothing but the form's three values to go
  // by.
  const { lastName, bookingRef, deptDate } = await sandbox.getForm(name);
  return { surname: lastName.value, bookingRef: bookingRef.value, flightDate: deptDate.value };
};

const oldPass = { eTicket: "9990000000001", flight: "QV12", seat: "12A" };
const oldPassenger = { firstName: "Ann", lastName: "SAMPLE" };

test("without a network all bookings are there, and the next refresh loads those without details", async () => {
  const kept = createBooking({ bookingRef: "70000001" });
  // Without flightDate the import has to take the date from the booking's own details.
  const { flightDate, ...undated } = createBooking({ bookingRef: "70000002" });
  await store(BOOKINGS, [
    await createOldRecord("one-way"),
    kept,
    undated,
    { ...(await createOldRecord("partner")), bookingDetails: { items: [] } },
  ]);
  // Every request fails from here on, so each record is taken over as it was kept.
  await sandbox.scriptAnswers({ path: "/", drop: true });

  const app = await run();
  const getRecord = (reference: string) =>
    app.getState().bookings.data.find(({ bookingRef }) => bookingRef === reference);
  // Sorted, because the bookings are imported side by side and may reach the store in any order.
  expect(app.getRefs().sort()).toEqual(["70000001", "70000002", "71287716", "71318820"]);
  expect(getRecord("70000001")?.bookingDetails).toEqual(kept.bookingDetails);
  const departure = undated.bookingDetails.items[0]?.flightJourneys?.[0]?.departure;
  // The first ten characters of an ISO time are its date: 2030-05-01T08:15 gives 2030-05-01.
  expect(getRecord("70000002")?.flightDate).toBe(departure?.slice(0, 10));
  // A failed download doesn't hold back the deletion, as the kept record is in the store by then.
  expect(await isKept(BOOKINGS)).toBe(false);

  await sandbox.scriptAnswers();
  // With the network back, an ordinary refresh has to complete the two bookings that came without
  // usable details.
  await app.dispatch(fetchBookings()).unwrap();
  for (const reference of ["71318820", "71287716"]) {
    expect(getRecord(reference)?.bookingDetails?.reference.reference).toBe(reference);
    expect(getRecord(reference)?._unusableDetails).toBeUndefined();
  }
});

test("with a network the first booking comes afresh, with passes newer than the old ones", async () => {
  await store(BOOKINGS, [
    await createOldRecord("checked-in"),
    createBooking({ bookingRef: "70000001" }),
  ]);
  const app = await run();
  expect(app.getRefs().sort()).toEqual(["70000001", "71226917"]);
  expect(app.getState().bookings.data.every(({ bookingDetails }) => bookingDetails)).toBe(true);

  const [fresh] = app.getState().boardingpasses.boardingPasses;
  // The stored form has a single pass and an id. Both are taken off, and the pass goes back into a
  // list with another gate, which makes an old entry for the same pass.
  const { id, pass, ...passenger } = fresh ?? {};
  const outdated = { ...passenger, passes: [{ ...pass, gate: "old" }] };
  await store(PASSES, [
    outdated,
    { ...oldPassenger, bookingReference: "ABC123", passes: [oldPass] },
  ]);
  const before = app.getState().boardingpasses.boardingPasses;
  // The bookings key is gone since the first run, so this one has just the passes to import.
  await run(app);
  // The stored pass keeps its own gate, and only the unknown pass is added. Its id joins ticket,
  // flight, booking reference and the lower-cased names.
  expect(app.getState().boardingpasses.boardingPasses).toEqual([
    ...before,
    {
      ...oldPassenger,
      id: "9990000000001_QV12_ABC123_ann_sample",
      bookingReference: "ABC123",
      pass: oldPass,
    },
  ]);
  expect(await isKept(PASSES)).toBe(false);
});

test("the older form of the passes has a pass for each traveller of a trip", async () => {
  const travellers = ["Ann", "Ben"].map((firstName) => ({
    ...oldPassenger,
    firstName,
    reference: "ABC123",
    pass: oldPass,
  }));
  // A traveller without name or pass, an empty traveller and an empty trip are mixed in; they must
  // drop out without taking Ann and Ben with them.
  await store(PASSES, [
    { tripId: "1", passengers: [...travellers, { reference: "nameless" }, null] },
    null,
  ]);
  const app = await run();
  // toMatchObject also compares the length of a list, so exactly these two may be there.
  expect(app.getState().boardingpasses.boardingPasses).toMatchObject([
    { firstName: "Ann", bookingReference: "ABC123", pass: oldPass },
    { firstName: "Ben" },
  ]);
  expect(await isKept(PASSES)).toBe(false);
});

test("old data stay until the state has been written, and a second start doubles nothing", async () => {
  const flown = await createOldRecord("flown");
  await store(BOOKINGS, [flown, createBooking({ bookingRef: "70000001" })]);
  await store(PASSES, [{ ...oldPassenger, bookingReference: "ABC123", passes: [oldPass] }]);
  // The write fails after the store has been filled. Both stages stop short of their deletion, yet
  // the data are in the state already.
  const app = await run(createBookingsStore(), () => Promise.reject(new Error("disk full")));
  expect([await isKept(BOOKINGS), await isKept(PASSES)]).toEqual([true, true]);
  const { bookings, bookingHistory, boardingpasses } = app.getState();
  // A flight that is over goes to the history, so the import has to look in both lists to
  // recognise what it has taken over.
  expect([app.getRefs(), app.getHistoryRefs()]).toEqual([["70000001"], [flown.bookingRef]]);

  // This run may write, so the keys go, while the state has to stay exactly as the interrupted run
  // left it.
  await run(app);
  expect(app.getState().bookings.data).toEqual(bookings.data);
  expect(app.getState().bookingHistory).toEqual(bookingHistory);
  expect(app.getState().boardingpasses).toEqual(boardingpasses);
  expect([await isKept(BOOKINGS), await isKept(PASSES)]).toEqual([false, false]);
});

test("unreadable bookings are recorded and stay, and the passes come all the same", async () => {
  await store(BOOKINGS, "{broken");
  await store(PASSES, [{ ...oldPassenger, bookingReference: "ABC123", passes: [oldPass] }]);
  const app = await run();
  // Parsing throws before the deletion is reached, so the unreadable text isn't lost.
  expect(await isKept(BOOKINGS)).toBe(true);
  expect(app.getState().boardingpasses.boardingPasses).toHaveLength(1);
  // The name after the > is that of the stage that failed.
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ functionName: "importOldData>bookings" }),
  );
});

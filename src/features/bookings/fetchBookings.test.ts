/*
 * Runs the booking refresh against a sandbox service and checks what it leaves in the store. A
 * test fills a store with sandbox trips or made-up bookings, scripts answers by path, dispatches
 * the thunks and then compares records, history, passes or the requests that were sent. The
 * sandbox is shared by the tests and reset before each one. Several tests delay an answer so that
 * a removal or an addition happens in the middle of a refresh.
 */
import { changeField } from "@/common/testing/changeField";
import { wait } from "@/common/wait";
import { addBoardingPasses } from "@/features/boarding-passes";
import { selectBoardingPassesByBookingReference } from "@/features/boarding-passes/shared";
import { setCrashCollectionEnabled } from "@/services/platform/records";
import { selectArchivedBookings, selectUpcomingBookings } from "./bookingListSelectors";
import { bookingsSlice } from "./bookingsSlice";
import { fetchBooking } from "./fetchBooking";
import { fetchBookings } from "./fetchBookings";
import { getFlightJourneys, getFlightSegments } from "./records/getFlightJourneys";
import { refreshCheckInStatusOfBooking } from "./refreshCheckInStatusOfBooking";
import { removeArchivedBooking } from "./removeArchivedBooking";
import { removeBooking } from "./removeBooking";
import { connectTrips } from "./testing/connectTrips";
import { createBooking } from "./testing/createBooking";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  sandbox = await connectTrips();
});
// The tests share one sandbox, so it is reset before each of them to keep scripted answers and
// requests from leaking into the next.
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
});

const bySignedToken = "/api/booking/v0/bookingsByJWS";

/**
 * Trips are added one after the other, so they stand in the store in the order of their names, and
 * tests pick them by index. Taking the requests at the end clears those made while adding, which
 * lets a test count just its own.
 */
async function storeTrips(...names: string[]) {
  const store = createBookingsStore();
  for (const name of names) await sandbox.addTrip(name, store);
  await sandbox.takeRequests();
  return store;
}

test("marks a booking cancelled, refreshes the others and leaves it alone from then on", async () => {
  const store = await storeTrips("cancelled", "one-way");
  const [, before] = store.getState().bookings.data;

  await store.dispatch(fetchBookings()).unwrap();

  const [cancelled, other] = store.getState().bookings.data;
  expect(cancelled?.bookingDetails?.isCancelled).toBe(true);
  expect(other?.bookingDetails).toMatchObject({ isCancelled: false, _notRetrievable: false });
  expect(other?._lastUpdated).not.toBe(before?._lastUpdated);
  // The time of the whole refresh is kept to the minute, so its seconds and milliseconds are zero.
  expect(store.getState().bookings.lastUpdatedAll).toMatch(/:00\.000Z$/);

  await sandbox.takeRequests();
  await store.dispatch(fetchBookings());
  // Two bookings are stored but one request goes out, because a booking known to be cancelled is
  // not asked for again. The check with toBe then shows that its record is still the very same
  // object.
  expect(await sandbox.takeRequests()).toHaveLength(1);
  expect(store.getState().bookings.data[0]).toBe(cancelled);
});

// The same body is sent twice. With the default status the code changes nothing, and with 404 it
// marks the booking as cancelled.
test("a cancellation code counts only in an answer with an error status", async () => {
  const store = await storeTrips("one-way");
  const body = { code: "RT_1003", message: "", data: [] };
  await sandbox.scriptAnswers({ path: bySignedToken, body });
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data[0]?.bookingDetails?.isCancelled).toBe(false);

  await sandbox.scriptAnswers({ path: bySignedToken, status: 404, body });
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data[0]?.bookingDetails?.isCancelled).toBe(true);
});

test.each([
  ["no answer", { drop: true }],
  ["a gateway's page", { status: 502, body: "<h1>Bad gateway</h1>" }],
  ["a login page", { body: "<h1>Welcome to our network</h1>" }],
])("%s for one booking keeps it untouched and updates the others", async (_, answer) => {
  const store = await storeTrips("one-way", "partner");
  const before = store.getState().bookings.data;
  // With times set to 1, just the first request gets the bad answer. Refreshes start in stored
  // order, so that is the request for the first booking.
  await sandbox.scriptAnswers({ path: bySignedToken, times: 1, ...answer });

  await store.dispatch(fetchBookings()).unwrap();

  const after = store.getState().bookings.data;
  expect(after[0]).toBe(before[0]);
  expect(after[1]?._lastUpdated).not.toBe(before[1]?._lastUpdated);
  // One booking was answered, so the refresh as a whole succeeds. It is rejected when a record is
  // lost and no booking got an answer.
  expect(store.getState().bookings.error).toBeUndefined();
});

test("without a connection the refresh is rejected and changes no record", async () => {
  const store = await storeTrips("one-way", "family");
  const before = store.getState().bookings.data;
  // The path "/" covers all requests, so neither of the two bookings gets an answer and the thunk
  // rejects.
  await sandbox.scriptAnswers({ path: "/", drop: true });

  const { meta } = await store.dispatch(fetchBookings());

  expect(meta.requestStatus).toBe("rejected");
  expect(store.getState().bookings).toMatchObject({
    isFetchingAll: false,
    error: "err_booking_retrieval_server_error",
  });
  // The comparison is by identity: a rejected refresh must leave the array itself in place, not an
  // equal copy.
  expect(store.getState().bookings.data).toBe(before);
});

// A cancelled booking is not asked for, and an empty store has nothing to ask about. No result
// lacks its record, so the refresh is fulfilled even though the connection is down; unwrap would
// throw otherwise.
test("nothing to reload is no failure", async () => {
  await sandbox.scriptAnswers({ path: "/", drop: true });
  const store = createBookingsStore(createBooking({ details: { isCancelled: true } }));
  await store.dispatch(fetchBookings()).unwrap();
  await createBookingsStore().dispatch(fetchBookings()).unwrap();
});

test("asks by code, name and day for a booking without a token, as they are stored", async () => {
  // The surname has spaces, an umlaut and an apostrophe, so the test also shows that it survives
  // the trip through the query unchanged.
  const record = { ...createBooking({ flightDate: "2025-05-01" }), surname: "De la Müller-O'Hara" };
  const store = createBookingsStore({ ...record, tourOperator: "SOL" });
  await store.dispatch(fetchBookings());
  const [request] = await sandbox.takeRequests();
  expect(request?.query).toMatchObject({
    bookingReference: "71000001",
    lastName: "De la Müller-O'Hara",
    departureDate: "2025-05-01",
    tourOperator: "SOL",
  });
});

// The first column is the day in the service's answer, the second the day used afterwards. A new
// day is taken over when it is an existing date in plain form. 31 February, a date with a time, an
// empty text, null and a number all leave 2025-05-01 in place.
test.each([
  ["2025-05-03", "2025-05-03"],
  ["2025-02-31", "2025-05-01"],
  ["2025-05-03T10:25:00+02:00", "2025-05-01"],
  ["", "2025-05-01"],
  [null, "2025-05-01"],
  [20250503, "2025-05-01"],
])("a trip whose service names the day %p is asked for by %s from then on", async (named, day) => {
  const booking = createBooking({ flightDate: "2025-05-01" });
  const store = createBookingsStore(booking);
  const answer = changeField(booking.bookingDetails, "reference.departure", named);
  const body = { code: "200", message: "", data: [answer] };
  await sandbox.scriptAnswers({ path: "/api/booking", body });
  // The first refresh asks with the stored day and receives the new one; the second shows in its
  // query which day was kept. For "2025-05-03" the two requests carry 2025-05-01 and then
  // 2025-05-03.
  await store.dispatch(fetchBookings());
  await store.dispatch(fetchBookings());

  const days = (await sandbox.takeRequests()).map(({ query }) => query?.departureDate);
  expect(days).toEqual(["2025-05-01", day]);
  expect(store.getState().bookings.data[0]?.flightDate).toBe(day);
});

/**
 * Both are built with the same default codes, so an answer with the moved one reads as the same
 * trip on another day.
 */
const past = createBooking({ journeys: [[-100]] });
const moved = createBooking({ journeys: [[20]] });
const answerWith = ({ bookingDetails }: { bookingDetails: unknown }) => ({
  body: { code: "200", message: "", data: [bookingDetails] },
});
/**
 * An arrival of "soon" can't be read as a date, so this answer leaves open whether the trip is
 * over.
 */
const unreadable = changeField(moved, "bookingDetails.items.0.flightJourneys.0.arrival", "soon");

// An archived trip leaves the stored bookings for the history. An unknown one stays stored,
// because the service gave no clear word and the trip may have been moved. An upcoming one stays
// stored and is listed as such. Not finding the booking counts as a clear answer, while an outage
// or a lost connection does not.
test.each([
  ["tells a new day", answerWith(moved), "upcoming"],
  ["tells a new day that can't be read", answerWith(unreadable), "unknown"],
  ["tells the old day", answerWith(past), "archived"],
  ["knows no such booking", { status: 404, body: { code: "RT_1001", message: "?" } }, "archived"],
  ["finds nothing", { body: { code: "200", message: "", data: [] } }, "archived"],
  ["is out of order", { status: 503, body: { code: "RT_1013", message: "?" } }, "unknown"],
  ["says so as if all were well", { body: { code: "RT_1013", message: "?", data: [] } }, "unknown"],
  ["is out of reach", { drop: true }, "unknown"],
])("a trip whose day has passed, when the service %s", async (_case, answer, outcome) => {
  const store = createBookingsStore(past);
  await sandbox.scriptAnswers({ path: "/api/booking", ...answer });
  await store.dispatch(fetchBookings());

  expect(store.getRefs()).toHaveLength(outcome === "archived" ? 0 : 1);
  expect(store.getHistoryRefs()).toHaveLength(outcome === "archived" ? 1 : 0);
  const isUpcoming = outcome === "upcoming";
  expect(selectUpcomingBookings(store.getState())).toHaveLength(isUpcoming ? 1 : 0);
  // A trip with an unknown outcome is still shown among the archived ones, although its record has
  // not gone to the history.
  expect(selectArchivedBookings(store.getState())).toHaveLength(isUpcoming ? 0 : 1);
});

// In the first case the old record is still among the stored bookings, in the second it is in the
// history. The list of archived trips shows one entry either way.
test.each([
  ["waits for a clear answer", { status: 401, body: { code: "RT_1012", message: "?" } }],
  ["has gone to the history", answerWith(past)],
])(
  "a trip that %s can be added again when it was moved, and is upcoming only",
  async (_, answer) => {
    const store = createBookingsStore(past);
    const path = "/api/booking";
    await sandbox.scriptAnswers({ path, ...answer });
    await store.dispatch(fetchBookings());
    expect(selectArchivedBookings(store.getState())).toHaveLength(1);

    await sandbox.scriptAnswers({ path, ...answerWith(moved) });
    const form = {
      bookingRef: { value: "ABCDEF" },
      lastName: { value: "Sample" },
      deptDate: { value: "2025-01-01" },
    };
    // The duplicate checks must let the first case through although its old record is stored. One
    // reference at the end means that the new record replaced the old one instead of joining it.
    await store.dispatch(fetchBooking(form)).unwrap();
    expect(selectUpcomingBookings(store.getState())).toHaveLength(1);
    expect(selectArchivedBookings(store.getState())).toEqual([]);
    expect(store.getRefs()).toHaveLength(1);
  },
);

test("a past trip removed while the service is asked stays removed", async () => {
  const store = createBookingsStore(past);
  // The delay keeps the refresh waiting while the trip is removed. When the answer arrives, the
  // refresh finds the reference no longer stored and must not add the trip to the history.
  await sandbox.scriptAnswers({ path: "/api/booking", delayMs: 30, ...answerWith(past) });
  const refresh = store.dispatch(fetchBookings());
  store.dispatch(removeArchivedBooking("ABCDEF"));
  await refresh;
  expect(selectArchivedBookings(store.getState())).toEqual([]);
});

test("past bookings go to the history, cancelled ones included", async () => {
  const journeys = [[-100]];
  const store = createBookingsStore(
    createBooking({ bookingRef: "1", journeys }),
    createBooking({
      bookingRef: "2",
      alphaNumericRef: "GHIJKL",
      journeys,
      details: { isCancelled: true },
    }),
  );
  await store.dispatch(fetchBookings()).unwrap();
  expect([store.getRefs(), store.getHistoryRefs()]).toEqual([[], ["1", "2"]]);
});

test("bookings added and removed while a refresh runs stay added and removed", async () => {
  const store = await storeTrips("checked-in", "one-way");
  // The delay holds the refresh open long enough for a second refresh, a removal and an addition
  // to happen before it ends.
  await sandbox.scriptAnswers({ path: bySignedToken, delayMs: 60 });

  const refresh = store.dispatch(fetchBookings());
  const refused = await store.dispatch(fetchBookings());
  expect(refused.meta).toMatchObject({ condition: true });
  // The refused second call must not clear the flag that belongs to the first one, which is still
  // running.
  expect(store.getState().bookings.isFetchingAll).toBe(true);
  // The code is given in lower case and still finds its booking.
  await store.dispatch(removeBooking("vjtmpe"));
  await sandbox.addTrip("partner", store);
  await refresh;

  // The result is merged into the list as it is at the end: the removed booking doesn't return,
  // and the one added meanwhile stays behind the older one.
  expect(store.getRefs()).toEqual(["71318820", "71287716"]);
  // Passes fetched for the removed booking reach the store after the removal, so the end of the
  // refresh has to take them out again.
  expect(store.getState().boardingpasses.boardingPasses).toEqual([]);
});

// The check-in service fails outright, answers with empty lists, or names a passenger and a leg
// without any details. None of these may wipe what was known.
test.each([
  ["fails", { status: 503 }],
  ["knows nobody", { body: { data: { passengers: [], segments: [] } } }],
  ["tells only a part", { body: { data: { passengers: [{ legs: [{ id: "HAMHERQV" }] }] } } }],
])("bags and check-in known before survive when the check-in service %s", async (_case, answer) => {
  const store = await storeTrips("checked-in");
  const getMarks = () =>
    getFlightSegments(store.getState().bookings.data[0]?.bookingDetails).map(
      ({ _canCheckIn, _checkedIn }) => [_canCheckIn, _checkedIn],
    );
  // Tags are searched for in the record's JSON text, so the helper doesn't depend on where they
  // sit. match gives null when there are none, hence the empty list.
  const getBags = () =>
    JSON.stringify(store.getState().bookings.data[0]).match(/"bagTag":"\d+"/g) ?? [];
  // Without this count, the later comparison would also pass for two empty lists.
  expect(getBags()).toHaveLength(2);
  const bags = getBags();

  await sandbox.scriptAnswers({ path: "/online-check-in/ocistatus", ...answer });
  await store.dispatch(fetchBookings()).unwrap();

  expect(getBags()).toEqual(bags);
  expect(getMarks()).toEqual([
    [true, true],
    [false, false],
  ]);
});

test("reading the check-in status again changes only a record that is still the same", async () => {
  const store = await storeTrips("family", "one-way");
  const [reference = "", other] = store.getRefs();
  await store.dispatch(refreshCheckInStatusOfBooking(reference)).unwrap();
  // A record that was read again moves to the end of the list, so the two references have changed
  // places.
  expect(store.getRefs()).toEqual([other, reference]);

  await sandbox.scriptAnswers({ path: "/online-check-in", delayMs: 30 });
  const refresh = store.dispatch(refreshCheckInStatusOfBooking(reference));
  // The removal comes while the status is still being fetched; the late result must not put the
  // record back.
  await store.dispatch(removeBooking(reference));
  await refresh;
  expect(store.getRefs()).toEqual([other]);

  const unknown = await store.dispatch(refreshCheckInStatusOfBooking("nrvhdm"));
  expect(unknown.payload).toMatchObject({ message: "booking_not_found" });
});

test("no record that leaves the app holds a token, name, booking code or passenger", async () => {
  await setCrashCollectionEnabled(true);
  const store = await storeTrips("checked-in", "cancelled");
  // The token is read before the store is reset, since it can't be looked up afterwards.
  const [{ bookingDetails } = {}] = store.getState().bookings.data;
  await store.dispatch(fetchBookings());
  const message = "No booking 71226917 (VJTMPE) of Lindqvist";
  // The error texts themselves carry a name and booking codes, so a message copied into a record
  // would be noticed below.
  await sandbox.scriptAnswers(
    { path: bySignedToken, status: 409, body: { code: "RT_1004", message } },
    { path: "/online-check-in/boarding", body: { errorMessage: message, checkinData: [] } },
    { path: "/online-check-in", status: 500, body: { message } },
    { path: "/api", status: 500, body: { message } },
  );
  await store.dispatch(fetchBookings());
  // Loading a trip while the service fails adds a failure of loadBooking to those of the refresh.
  await sandbox.addTrip("family", store);
  store.dispatch(bookingsSlice.actions.reset());
  // Records are sent with a delay, so the test waits before it reads them.
  await wait(1200);

  const records = await (await sandbox.control("GET", "/records")).text();

  // These two lines prove that records arrived. Without them, the search for secrets would also
  // pass on an empty text.
  expect(records).toContain("fetchBookings");
  expect(records).toContain("loadBooking");
  const secrets = ["Lindqvist", "Bergstr", "71226917", "VJTMPE", "Oskar", "Authorization"];
  for (const secret of [...secrets, String(bookingDetails?.jws)]) {
    expect(records).not.toContain(secret);
  }
});

test("a refresh takes the booking's own passes, also those that name no booking", async () => {
  const store = await storeTrips("checked-in");
  const passes = [{ flight: "QV1" }];
  const name = (firstName: string, bookingReference?: string | null) => ({
    firstName,
    lastName: "Sample",
    bookingReference,
    passes,
  });
  // Four passes come back: one names another booking, one has no reference, one has null and one
  // names this booking. All but the first belong to the booking that was asked about.
  const checkinData = [name("Ann", "OTHERS"), name("Bo"), name("Cy", null), name("Di", "71226917")];
  await sandbox.scriptAnswers({ path: "/online-check-in/boardingPass", body: { checkinData } });
  await store.dispatch(fetchBookings()).unwrap();

  const getNames = () =>
    store.getState().boardingpasses.boardingPasses.map(({ firstName }) => firstName);
  // The first two names were stored with the trip. Ann is missing because her pass names another
  // booking.
  expect(getNames()).toEqual(["Oskar", "Noor", "Bo", "Cy", "Di"]);
  await store.dispatch(removeBooking("71226917"));
  // Removing the booking clears all five, including those that came without a reference.
  expect(getNames()).toEqual([]);
});

// Codes are matched by position. An entry without a reference keeps the code known at that place,
// so an empty second entry still gives SECOND, and an empty list keeps both. Complete entries
// replace the old ones, which puts CHANGE first in the last case.
test.each<[string, unknown[], string[]]>([
  ["lacks one", [{ tourOperator: "AMA" }, { reference: "SECOND" }], ["VJTMPE", "SECOND"]],
  ["has an empty entry", [{ reference: "VJTMPE" }, null], ["VJTMPE", "SECOND"]],
  ["has none", [], ["VJTMPE", "SECOND"]],
  ["has others", [{ reference: "CHANGE" }, { reference: "VJTMPE" }], ["CHANGE", "VJTMPE"]],
])("the passes stay, once each, when an answer about codes %s: %j", async (_case, refs, codes) => {
  const store = await storeTrips("checked-in");
  const answerWithCodes = async (bookingRefs: unknown[]) => {
    const [record] = store.getState().bookings.data;
    const booking = changeField(
      record?.bookingDetails,
      "items.0.flightJourneys.0.bookingRefs",
      bookingRefs,
    );
    const body = { code: "200", message: "", data: [booking] };
    await sandbox.scriptAnswers({ path: bySignedToken, body });
    await store.dispatch(fetchBookings()).unwrap();
  };
  // The first answer sets up two known codes, so that the second has something to lose.
  await answerWithCodes([{ reference: "VJTMPE" }, { reference: "SECOND" }]);
  await answerWithCodes(refs);

  const [record] = store.getState().bookings.data;
  const [journey] = getFlightJourneys(record?.bookingDetails);
  expect(journey?.bookingRefs?.map(({ reference }) => reference)).toEqual(codes);
  // The passes must be found under the code that now comes first, and two of them means that none
  // was lost or doubled.
  expect(selectBoardingPassesByBookingReference(store.getState(), codes[0])).toHaveLength(2);
});

test("passes that name the code of the way back are the booking's own", async () => {
  // The way out is over and the way back, with a code of its own, is still to come, so the booking
  // stays among the current ones.
  const booking = createBooking({ journeys: [[-100], [5]], returnRef: "RETURN" });
  const store = createBookingsStore(booking);
  const passenger = { firstName: "Ann", lastName: "Sample", passes: [{ flight: "QV1504" }] };
  const received = { ...passenger, bookingReference: "RETURN" };
  // As an earlier version of the app has left it.
  await store.dispatch(addBoardingPasses(received));
  const body = { code: "200", message: "", data: [booking.bookingDetails] };
  await sandbox.scriptAnswers(
    { path: "/api/booking", body },
    { path: "/online-check-in/boardingPass", body: { checkinData: [received] } },
  );
  await store.dispatch(fetchBookings()).unwrap();
  // The stored pass and the received one are the same and both name RETURN. One entry under ABCDEF
  // remains, so they were merged and filed under the booking's main code.
  expect(store.getState().boardingpasses.boardingPasses).toMatchObject([
    { firstName: "Ann", bookingReference: "ABCDEF" },
  ]);
});

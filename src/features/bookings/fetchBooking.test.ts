/*
 * Runs the adding of a booking from the form to the store against a sandbox that plays the
 * services. Tests either add one of its prepared trips or script an answer first, then look at the
 * store and at the requests the sandbox has seen. The connection is shared by all tests, while
 * each test starts with a reset sandbox and creates stores of its own. Besides the good case they
 * cover duplicates, flown trips, failing services and two adds at once.
 */
import { changeField } from "@/common/testing/changeField";
import { languageReady } from "@/i18n/i18n";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { selectArchivedBookings } from "./bookingListSelectors";
import { bookingsSlice } from "./bookingsSlice";
import { fetchBooking } from "./fetchBooking";
import { fetchBookings } from "./fetchBookings";
import { getCheckedBagsByPassenger } from "./loading/checkedBags";
import { mergeSeats } from "./loading/mergeSeats";
import { type BookingRetrieval, readBookingRetrieval } from "./records/BookingRetrieval";
import { getFlightJourneys } from "./records/getFlightJourneys";
import { connectTrips } from "./testing/connectTrips";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  // The language is loaded before the first test, as the request carries it and expects "en".
  await languageReady;
  sandbox = await connectTrips();
});
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
});

/**
 * Shorter than the path the app really calls, which is asserted in full further down; a scripted
 * answer is matched by this part of it.
 */
const bookings = "/api/booking";

test("adds a booking with its check-in status, seats, bags and boarding passes", async () => {
  const store = createBookingsStore();
  const form = await sandbox.getForm("checked-in");
  // Blanks around the code imitate careless typing. The query asserted at the end must hold the
  // code without them.
  const bookingRef = { value: ` ${form.bookingRef.value} ` };

  const record = await store.dispatch(fetchBooking({ ...form, bookingRef })).unwrap();

  const { bookings, boardingpasses } = store.getState();
  expect(bookings).toMatchObject({ isFetchingSingle: false, error: undefined });
  // The stored booking equals the returned one, except that its _lastUpdated may be any text, as
  // the moment of storing can't be foreseen.
  expect(bookings.data).toEqual([{ ...record, _lastUpdated: expect.any(String) }]);
  expect(record).toMatchObject({ surname: "Lindqvist", flightDate: form.deptDate.value });
  const [outbound, inbound] = record?.bookingDetails?.items[0]?.flightJourneys ?? [];
  // Only the way there is open for check-in, so a status wrongly spread over the whole booking
  // would show on the way back.
  expect(outbound?.segments).toMatchObject([{ _canCheckIn: true, _checkedIn: true }]);
  expect(inbound?.segments).toMatchObject([{ _canCheckIn: false, _checkedIn: false }]);
  // The cast is needed because the thunk's result may be undefined, as it is for a trip that goes
  // to the history.
  expect(mergeSeats([], record as BookingRetrieval, 0, 0)).toMatchObject([
    { passengerName: "Oskar Lindqvist" },
    { passengerName: "Noor Lindqvist" },
  ]);
  expect(getCheckedBagsByPassenger(record?.bookingDetails?.paxes)).toMatchObject([
    { checkedBagsBySegment: [{ segmentId: "I0J0S0" }] },
    { checkedBagsBySegment: [{ segmentId: "I0J0S0" }] },
  ]);
  expect(boardingpasses.boardingPasses.map(({ firstName }) => firstName)).toEqual([
    "Oskar",
    "Noor",
  ]);

  // The first request is the load of the booking; those that follow it are of no interest here.
  const [load] = await sandbox.takeRequests();
  expect(load?.query).toEqual({
    bookingReference: form.bookingRef.value,
    lastName: "Lindqvist",
    departureDate: form.deptDate.value,
    language: "en",
    includeBookingState: ["OK", "REVISION_REQUIRED", "PENDING", "SYNCHRONIZATION_PENDING"],
  });
});

// Each row replaces the codes of one journey, by its index, with an empty, null or foreign entry.
// The passes and the check-in must then be found by the codes that are left.
test.each([
  ["the first code of the way there", "0.bookingRefs", [{}, { reference: "VJTMPE" }]],
  ["each code of the way there", "0.bookingRefs", [null]],
  ["the code of the way back", "1.bookingRefs", [{ tourOperator: "AMA" }]],
])("a booking that lacks %s has its passes and its check-in", async (_case, field, codes) => {
  const known = createBookingsStore();
  await sandbox.addTrip("checked-in", known);
  const [stored] = known.getState().bookings.data;
  // Fields that begin with an underscore are dropped, since the app adds them itself. Left in, an
  // old _canCheckIn could pass for a fresh one and the test would prove nothing.
  const ofService = JSON.stringify(stored?.bookingDetails, (name, value) =>
    name.startsWith("_") ? undefined : value,
  );
  const path = `items.0.flightJourneys.${field}`;
  const booking = changeField(JSON.parse(ofService), path, codes);
  const body = { code: "200", message: "", data: [booking] };
  await sandbox.scriptAnswers({ path: bookings, body });

  // A new store is needed, because the first one holds this booking and would refuse it as a
  // duplicate.
  const store = createBookingsStore();
  await sandbox.addTrip("checked-in", store);
  const [record] = store.getState().bookings.data;
  const [there] = getFlightJourneys(record?.bookingDetails);
  expect(there?.segments).toMatchObject([{ _canCheckIn: true, _checkedIn: true }]);
  expect(store.getState().boardingpasses.boardingPasses).toHaveLength(2);
});

test("asks the check-in service only when the next departure is near", async () => {
  const store = createBookingsStore();
  await sandbox.addTrip("one-way", store);
  const paths = (await sandbox.takeRequests()).map(({ path }) => path);
  // The load is the only request, so the check-in service wasn't asked.
  expect(paths).toEqual(["/api/booking/v0/bookings"]);
  expect(store.getState().bookings.data[0]?.bookingDetails?.paxes).toMatchObject([
    { lastName: "O'Connell", isDocs: true, isDoca: true, isDocsComplete: false },
  ]);
});

test("a booking that has been back for three days goes to the history, once", async () => {
  const store = createBookingsStore();
  // The second add starts after the first has ended, as adds that overlap are refused. Both yield
  // undefined instead of a record, and the trip is in the history once.
  const results = [await sandbox.addTrip("flown", store), await sandbox.addTrip("flown", store)];
  expect(results.map(({ payload }) => payload)).toEqual([undefined, undefined]);
  expect([store.getRefs().length, store.getHistoryRefs().length]).toEqual([0, 1]);

  // A trip that has only just ended stays among the current bookings and leaves the history as it
  // was.
  await sandbox.addTrip("just-back", store);
  expect([store.getRefs().length, store.getHistoryRefs().length]).toEqual([1, 1]);
});

test("a flown trip whose stored record is damaged can be added again, and is there once", async () => {
  const store = createBookingsStore();
  const form = await sandbox.getForm("flown");
  // Empty details still pass the reader, so the record can be archived, but the selector doesn't
  // list it.
  const stored = { bookingRef: form.bookingRef.value, bookingDetails: {} };
  const damaged = readBookingRetrieval(stored) as BookingRetrieval;
  store.dispatch(bookingHistorySlice.actions.addArchivedBooking(damaged));
  expect(selectArchivedBookings(store.getState())).toEqual([]);
  await store.dispatch(fetchBooking(form)).unwrap();
  expect(selectArchivedBookings(store.getState())).toHaveLength(1);
  // The count of references shows that the new record took the damaged one's place instead of
  // joining it.
  expect(store.getHistoryRefs()).toHaveLength(1);
});

// The number at the end is how many requests the add may cause. A code known from the stored
// booking is refused without asking; the last one matches nothing stored, so the service has to be
// asked once.
test.each([
  ["its reservation code in other letters", "nrvhdm", 0],
  ["the code of the way back", "RETURN", 0],
  ["a code that only the answer tells to be the booking's", "UNKNWN", 1],
])("refuses a booking that is stored already, under %s", async (_case, code, requests) => {
  const store = createBookingsStore();
  await sandbox.addTrip("one-way", store);
  const [record] = store.getState().bookings.data;
  const [there] = getFlightJourneys(record?.bookingDetails);
  // Gives the booking a second journey with a code of its own, which the second row then enters.
  const items = [{ flightJourneys: [there, { ...there, bookingRefs: [{ reference: "RETURN" }] }] }];
  const details = { ...record?.bookingDetails, items };
  const body = { code: "200", message: "", data: [details] };
  await sandbox.scriptAnswers({ path: bookings, body });
  // Brings the changed booking into the store by a refresh. The requests made so far are then
  // taken away, so that the count at the end covers the add alone.
  await store.dispatch(fetchBookings()).unwrap();
  await sandbox.takeRequests();
  // The answer to the add carries another reference number, so the booking must be recognised by
  // its journeys' codes.
  const reference = { ...record?.bookingDetails?.reference, reference: "71999999" };
  await sandbox.scriptAnswers({
    path: bookings,
    body: { ...body, data: [{ ...details, reference }] },
  });

  const form = await sandbox.getForm("one-way");
  const result = await store.dispatch(fetchBooking({ ...form, bookingRef: { value: code } }));

  expect(result.payload).toMatchObject({ message: "duplicated_booking" });
  expect(store.getState().bookings.error).toBe("duplicated_booking");
  expect(await sandbox.takeRequests()).toHaveLength(requests);
});

// Three kinds of failure are told apart. An unknown booking and an empty list both mean not found,
// another refusal shows the service's own message, and a lost connection or an answer that isn't
// JSON gives the general server error, even with a good status.
test.each([
  [
    "an unknown booking",
    { path: bookings, body: { code: "RT_1001", message: "?" } },
    "booking_not_found",
  ],
  [
    "an empty answer",
    { path: bookings, body: { code: "200", message: "", data: [] } },
    "booking_not_found",
  ],
  [
    "another refusal",
    { path: bookings, status: 409, body: { code: "RT_1004", message: "Sold elsewhere" } },
    "Sold elsewhere",
  ],
  ["no connection", { path: bookings, drop: true }, "err_booking_retrieval_server_error"],
  [
    "a gateway's page",
    { path: bookings, status: 502, body: "<h1>" },
    "err_booking_retrieval_server_error",
  ],
  ["a login page", { path: bookings, body: "<h1>" }, "err_booking_retrieval_server_error"],
])("%s stores nothing and says so", async (_, answer, message) => {
  const store = createBookingsStore();
  await sandbox.scriptAnswers(answer);

  await sandbox.addTrip("one-way", store);

  // The fetching flag must be down again after a failure, or the next add would be taken for a
  // second one.
  expect(store.getState().bookings).toMatchObject({
    data: [],
    error: message,
    isFetchingSingle: false,
  });
  store.dispatch(bookingsSlice.actions.resetError());
  expect(store.getState().bookings.error).toBeUndefined();
});

test("a failing check-in service doesn't keep a booking away", async () => {
  const store = createBookingsStore();
  // No number of times is given, yet all attempts are expected to fail here and the booking is
  // stored all the same.
  await sandbox.scriptAnswers({ path: "/online-check-in", status: 503, body: "busy" });

  await sandbox.addTrip("family", store);

  expect(store.getRefs()).toHaveLength(1);
  const paths = (await sandbox.takeRequests()).map(({ path }) => path);
  // The status is asked for three times before it is given up.
  expect(paths.filter((path) => path.endsWith("ocistatus"))).toHaveLength(3);
});

test("takes the status from the third answer when two have failed", async () => {
  const store = createBookingsStore();
  // Two failures are one fewer than the attempts, so the third answer must still reach the
  // segments.
  await sandbox.scriptAnswers({ path: "/online-check-in/ocistatus", status: 503, times: 2 });
  await sandbox.addTrip("family", store);
  const [record] = store.getState().bookings.data;
  const [outbound] = record?.bookingDetails?.items[0]?.flightJourneys ?? [];
  expect(outbound?.segments).toMatchObject([{ _canCheckIn: true, _checkedIn: false }]);
});

test("a second add while one runs is refused", async () => {
  const store = createBookingsStore();
  // Both adds start before either has ended. Promise.all keeps the order of the calls, so the
  // first result belongs to the first trip, whichever answer comes first.
  const results = await Promise.all([
    sandbox.addTrip("one-way", store),
    sandbox.addTrip("partner", store),
  ]);
  expect(results.map(({ meta }) => meta.requestStatus)).toEqual(["fulfilled", "rejected"]);
  expect(store.getRefs()).toHaveLength(1);
});

// The setting is JSON inside a string. The alert appears when the list names OS, stays away when
// it names only XX, and a text that can't be parsed counts as no list.
test.each([
  ['{"carriers":["XX","OS"]}', "Cabin class"],
  ['{"carriers":["XX"]}', undefined],
  ["no json", undefined],
])("the setting %s for downgraded carriers shows: %s", async (setting, title) => {
  const store = createBookingsStore();
  await sandbox.configure({ flightcarrier_downgrade: setting });
  await sandbox.addTrip("partner", store);
  expect(store.getState().ui.alert?.title).toBe(title);
  // The alert is a notice only: the booking is stored in all three cases.
  expect(store.getRefs()).toHaveLength(1);
});

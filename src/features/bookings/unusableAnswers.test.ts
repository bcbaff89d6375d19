/*
 * Checks what becomes of stored bookings when answers are damaged, incomplete or about another
 * booking. The tests talk to a shared sandbox that is reset before each of them: answerWith
 * scripts what the booking path returns, and storeTrip gives a new store holding one sound trip.
 * The order of these calls matters, because adding a trip reads the scripted answer too; a trip
 * has to be stored before a damaged answer is set up.
 */
import { changeField } from "@/common/testing/changeField";
import { selectUpcomingBookings } from "./bookingListSelectors";
import { fetchBookings } from "./fetchBookings";
import { isSegmentCancelled } from "./flight-rules/isFlightCancelled";
import type { BookingDetails } from "./records/BookingDetails";
import { type BookingRetrieval, readBookingRetrieval } from "./records/BookingRetrieval";
import { getFlightJourneys, getFlightSegments } from "./records/getFlightJourneys";
import { connectTrips } from "./testing/connectTrips";
import { createBooking } from "./testing/createBooking";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  sandbox = await connectTrips();
});
beforeEach(() => sandbox.control("POST", "/reset"));

const answerWith = (booking: unknown) =>
  sandbox.scriptAnswers({
    path: "/api/booking",
    body: { code: "200", message: "", data: [booking] },
  });

/**
 * Narrows the record to one that has details, which the tests take apart. The cast in storeTrip
 * asserts this and doesn't check it.
 */
type StoredTrip = BookingRetrieval & { bookingDetails: BookingDetails };

async function storeTrip() {
  const store = createBookingsStore();
  await sandbox.addTrip("one-way", store);
  const [record] = store.getState().bookings.data;
  return { store, record: record as StoredTrip };
}

/** What passengers see of a booking. */
const getShown = ({ bookingRef, bookingDetails: { items, paxes } }: StoredTrip) => ({
  bookingRef,
  bookingDetails: { items, paxes },
});

/**
 * Paths for changeField, in which numbers are places in a list. The segment below becomes
 * "items.0.flightJourneys.0.segments.0", the first flight of the first journey.
 */
const journey = "items.0.flightJourneys.0";
const segment = `${journey}.segments.0`;

describe.each([
  ["reference", undefined],
  ["reference", {}],
  ["items", []],
  ["paxes", [null]],
  [`${journey}.departure`, undefined],
  [`${journey}.arrival`, null],
  [`${journey}.departure`, "soon"],
  [`${journey}.segments`, undefined],
  [`${journey}.segments`, []],
  [`${segment}.legs`, []],
  [`${segment}.destination`, ""],
  [`${segment}.departure`, undefined],
  [`${segment}.arrival`, null],
  [`${segment}.legs.0.departure`, undefined],
  [`${segment}.legs.0.origin`, null],
])("a booking whose %s is %p", (field, value) => {
  test("isn't added, changes nothing of a stored one, and is mended where it was stored", async () => {
    const { store, record } = await storeTrip();
    const damaged = changeField(record.bookingDetails, field, value);
    await answerWith(damaged);

    await store.dispatch(fetchBookings());
    // Compares the reference, items and passengers; other fields of the record may differ after
    // the refresh.
    expect(store.getState().bookings.data).toMatchObject([getShown(record)]);

    // A store without the trip has nothing to fall back on, so the same answer ends in an error
    // and an empty list.
    const newStore = createBookingsStore();
    await sandbox.addTrip("one-way", newStore);
    expect(newStore.getState().bookings).toMatchObject({
      data: [],
      error: "err_booking_retrieval_server_error",
    });

    // Here the damage is already in the store. The booking then isn't listed as upcoming, but its
    // reference is still known, and the next sound answer makes it usable again.
    const stored = { ...record, bookingDetails: damaged };
    const damagedStore = createBookingsStore(readBookingRetrieval(stored) as BookingRetrieval);
    await damagedStore.dispatch(fetchBookings());
    expect(selectUpcomingBookings(damagedStore.getState())).toEqual([]);
    expect(damagedStore.getRefs()).toEqual([record.bookingRef]);
    // Called with nothing, this drops the scripted answer, so that the sandbox gives the sound
    // trip again.
    await sandbox.scriptAnswers();
    await damagedStore.dispatch(fetchBookings()).unwrap();
    expect(selectUpcomingBookings(damagedStore.getState())).toHaveLength(1);
    expect(damagedStore.getState().bookings.data[0]).not.toHaveProperty("_unusableDetails");
  });
});

test("an answer that names no passenger takes nobody's trip away", async () => {
  const { store, record } = await storeTrip();
  // An empty list is well formed, unlike the [null] tried above, and still must not replace the
  // stored passengers.
  await answerWith({ ...record.bookingDetails, paxes: [] });
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data).toMatchObject([getShown(record)]);
});

const journeys = "items.0.flightJourneys";
const returnLeg = `${journeys}.1.segments.0.legs.0`;

// The booleans tell, flight by flight, whether the cancellation from the newer answer got through:
// false means that the stored flight stayed. A fifth value replaces the reference inside the
// answer's journey data, as a sign of another booking. Setting length to 3 stretches the list of
// two journeys by an empty third, which can't be read and must not harm the others.
test.each<[string, string, unknown, boolean[], string?]>([
  ["the way back", `${returnLeg}.departure`, undefined, [true, false]],
  ["anything of the way back", `${journeys}.1`, null, [true, false]],
  ["the way there", `${journeys}.0.segments.0.legs.0.arrival`, "soon", [false, true]],
  ["a third, new journey", `${journeys}.length`, 3, [true, true]],
  ["a passenger", "paxes.0", null, [true, true]],
  ["an extra", "items.1", null, [true, true]],
  ["a journey that may be either", journeys, [null], [false, false]],
  ["a flight of another booking", returnLeg, null, [false, false], "7"],
])("where %s can't be read, the rest of a newer answer counts", async (...row) => {
  const [, field, value, expected, reference = "71000001"] = row;
  const stored = createBooking({ journeys: [[50], [200]] });
  // Gives the row about an extra something to damage at "items.1".
  stored.bookingDetails.items.push({ itemType: "InsuranceItem" });
  // A copy, because the flights of the answer are cancelled next. Changed in place, the stored
  // flights would be cancelled from the start and the booleans would prove nothing.
  const answer = structuredClone(stored.bookingDetails);
  answer.reference.reference = reference;
  for (const { segments } of getFlightJourneys(answer)) {
    Object.assign(segments[0]?.legs[0] ?? {}, { isCancelled: true });
  }
  await answerWith(changeField(answer, field, value));
  const store = createBookingsStore(stored);
  await store.dispatch(fetchBookings());

  const [record] = store.getState().bookings.data;
  expect(record).toMatchObject({ bookingDetails: { paxes: [{ firstName: "Ann" }] } });
  const flights = getFlightSegments(record?.bookingDetails);
  expect(flights.map(isSegmentCancelled)).toEqual(expected);
});

test("a booking that was set aside can be added again, and is there once", async () => {
  const { record } = await storeTrip();
  // With no bookingRef and an empty reference there is nothing to know the booking by, so reading
  // gives undefined. With the bookingRef kept and empty details, as below, the record survives and
  // is set aside.
  const stored = { ...record, bookingRef: undefined, bookingDetails: { reference: {} } };
  expect(readBookingRetrieval(stored)).toBeUndefined();

  const setAside = readBookingRetrieval({ ...record, bookingDetails: {} }) as BookingRetrieval;
  const store = createBookingsStore(setAside);
  await sandbox.addTrip("one-way", store);
  // toMatchObject also compares the length of lists, so a second record of the same trip would
  // fail here.
  expect(store.getState().bookings.data).toMatchObject([{ bookingDetails: { items: [{}] } }]);
});

test("a refresh takes only an answer about the same booking", async () => {
  const { store, record } = await storeTrip();
  // Differs in both references, so the stored record has to stay exactly as it was; hence toEqual.
  await answerWith(createBooking({ bookingRef: "7", alphaNumericRef: "XXXXXX" }).bookingDetails);
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data).toEqual([record]);

  // Just one reference is new and the others still match, so the answer counts as the same booking
  // and its cancellation is taken over.
  const renamed = { ...record.bookingDetails.reference, reference: "7" };
  await answerWith({ ...record.bookingDetails, reference: renamed, isCancelled: true });
  await store.dispatch(fetchBookings()).unwrap();
  expect(store.getState().bookings.data).toMatchObject([{ bookingDetails: { isCancelled: true } }]);
});

import { changeField } from "@/common/testing/changeField";
import { selectUpcomingBookings } from "./bookingListSelectors";
import { fetchBookings } from "./fetchBookings";
import type { BookingDetails } from "./records/BookingDetails";
import { type BookingRetrieval, readBookingRetrieval } from "./records/BookingRetrieval";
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

async function storeTrip() {
  const store = createBookingsStore();
  await sandbox.addTrip("one-way", store);
  const [record] = store.getState().bookings.data;
  return { store, record: record as BookingRetrieval & { bookingDetails: BookingDetails } };
}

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
  test("isn't added, replaces no stored one, and is mended where it was stored", async () => {
    const { store, record } = await storeTrip();
    const damaged = changeField(record.bookingDetails, field, value);
    await answerWith(damaged);

    await store.dispatch(fetchBookings());
    expect(store.getState().bookings.data).toEqual([record]);

    const newStore = createBookingsStore();
    await sandbox.addTrip("one-way", newStore);
    expect(newStore.getState().bookings).toMatchObject({
      data: [],
      error: "err_booking_retrieval_server_error",
    });

    const stored = { ...record, bookingDetails: damaged };
    const damagedStore = createBookingsStore(readBookingRetrieval(stored) as BookingRetrieval);
    await damagedStore.dispatch(fetchBookings());
    expect(selectUpcomingBookings(damagedStore.getState())).toEqual([]);
    expect(damagedStore.getRefs()).toEqual([record.bookingRef]);
    await sandbox.scriptAnswers();
    await damagedStore.dispatch(fetchBookings()).unwrap();
    expect(selectUpcomingBookings(damagedStore.getState())).toHaveLength(1);
    expect(damagedStore.getState().bookings.data[0]).not.toHaveProperty("_unusableDetails");
  });
});

test("an answer that names no passenger takes nobody's trip away", async () => {
  const { store, record } = await storeTrip();
  await answerWith({ ...record.bookingDetails, paxes: [] });
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data).toEqual([record]);
});

test("a booking that was set aside can be added again, and is there once", async () => {
  const { record } = await storeTrip();
  const stored = { ...record, bookingRef: undefined, bookingDetails: { reference: {} } };
  expect(readBookingRetrieval(stored)).toBeUndefined();

  const setAside = readBookingRetrieval({ ...record, bookingDetails: {} }) as BookingRetrieval;
  const store = createBookingsStore(setAside);
  await sandbox.addTrip("one-way", store);
  expect(store.getState().bookings.data).toMatchObject([{ bookingDetails: { items: [{}] } }]);
});

test("a refresh takes only an answer about the same booking", async () => {
  const { store, record } = await storeTrip();
  await answerWith(createBooking({ bookingRef: "7", alphaNumericRef: "XXXXXX" }).bookingDetails);
  await store.dispatch(fetchBookings());
  expect(store.getState().bookings.data).toEqual([record]);

  const renamed = { ...record.bookingDetails.reference, reference: "7" };
  await answerWith({ ...record.bookingDetails, reference: renamed, isCancelled: true });
  await store.dispatch(fetchBookings()).unwrap();
  expect(store.getState().bookings.data).toMatchObject([{ bookingDetails: { isCancelled: true } }]);
});

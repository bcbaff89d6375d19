import { selectUpcomingBookings } from "./bookingListSelectors";
import { fetchBookings } from "./fetchBookings";
import type { BookingDetails } from "./records/BookingDetails";
import type { BookingJourney } from "./records/BookingJourney";
import { type BookingRetrieval, isBookingRetrieval } from "./records/BookingRetrieval";
import { setUnusableDetailsAside } from "./records/setUnusableDetailsAside";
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

const changeJourney = (change: Partial<Record<keyof BookingJourney, unknown>>) => {
  return ({ items: [flights], ...details }: BookingDetails) => {
    const flightJourneys = flights?.flightJourneys.map((journey) => ({ ...journey, ...change }));
    return { ...details, items: [{ ...flights, flightJourneys }] };
  };
};

describe.each<[string, (details: BookingDetails) => object]>([
  ["without a reference", ({ reference: _, ...details }) => details],
  ["with an empty reference", (details) => ({ ...details, reference: {} })],
  ["without a journey", (details) => ({ ...details, items: [] })],
  ["with a journey without departure", changeJourney({ departure: undefined })],
  ["with a journey without arrival", changeJourney({ arrival: null })],
  ["with a journey at no time", changeJourney({ departure: "soon" })],
  ["with a journey without flights", changeJourney({ segments: undefined })],
])("a booking %s", (_, damage) => {
  test("isn't added, replaces no stored one, and is mended where it was stored", async () => {
    const { store, record } = await storeTrip();
    const damaged = damage(record.bookingDetails);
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
    expect(isBookingRetrieval(stored)).toBe(false);
    const damagedStore = createBookingsStore(setUnusableDetailsAside(stored) as BookingRetrieval);
    await damagedStore.dispatch(fetchBookings());
    expect(selectUpcomingBookings(damagedStore.getState())).toEqual([]);
    expect(damagedStore.getRefs()).toEqual([record.bookingRef]);
    await sandbox.scriptAnswers();
    await damagedStore.dispatch(fetchBookings()).unwrap();
    expect(selectUpcomingBookings(damagedStore.getState())).toHaveLength(1);
    expect(damagedStore.getState().bookings.data[0]).not.toHaveProperty("_unusableDetails");
  });
});

test("a booking that was set aside can be added again, and is there once", async () => {
  const { record } = await storeTrip();
  const stored = { ...record, bookingRef: undefined, bookingDetails: { reference: {} } };
  expect(setUnusableDetailsAside(stored)).toBeUndefined();

  const setAside = setUnusableDetailsAside({ ...record, bookingDetails: {} }) as BookingRetrieval;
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

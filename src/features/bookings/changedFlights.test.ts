/*
 * Checks that what a booking's check-in has told survives later refreshes that bring less. A trip
 * is loaded from a shared sandbox into a fresh store, then the sandbox is scripted to fail, to
 * answer in part or to answer late, and the bookings are fetched again. The results are read from
 * the stored record through the app's own helpers for seats and bags, so storing and reading are
 * tested together.
 */
import { languageReady } from "@/i18n/i18n";
import { fetchBookings } from "./fetchBookings";
import { getCheckedBagsByPassenger } from "./loading/checkedBags";
import { mergeSeats } from "./loading/mergeSeats";
import { getFlightSegments } from "./records/getFlightJourneys";
import { refreshCheckInStatusOfBooking } from "./refreshCheckInStatusOfBooking";
import { connectTrips } from "./testing/connectTrips";
import { createBookingsStore } from "./testing/createBookingsStore";

let sandbox: Awaited<ReturnType<typeof connectTrips>>;
beforeAll(async () => {
  await languageReady;
  sandbox = await connectTrips();
});
// The sandbox is shared by the whole file, so it is reset before each test.
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
});

/**
 * Returns the store's own members together with getCheckIn, which reads the state anew on each
 * call and can therefore be compared before and after a dispatch.
 */
const open = async (trip: string) => {
  const store = createBookingsStore();
  await sandbox.addTrip(trip, store);

  /** Of each flight of the way there, what its check-in has told. */
  const getCheckIn = () => {
    const [record] = store.getState().bookings.data;
    if (!record) throw new Error(`The trip "${trip}" has not been added.`);
    // Bags are kept per passenger and segment; flattened into one list, they can be picked by
    // segment below.
    const bags = getCheckedBagsByPassenger(record.bookingDetails?.paxes).flatMap(
      ({ checkedBagsBySegment }) => checkedBagsBySegment,
    );
    // Seats and bags are counted through sets, so a seat or bag tag that is listed twice counts
    // once.
    return getFlightSegments(record.bookingDetails).map((flight, index) => ({
      canCheckIn: flight._canCheckIn,
      isCheckedIn: flight._checkedIn,
      seats: new Set(mergeSeats([], record, 0, index).map(({ seat }) => seat)).size,
      bags: new Set(
        bags
          .filter(({ segmentId }) => segmentId === flight.segmentId)
          .flatMap(({ checkedBags }) => checkedBags.map(({ bagTag }) => bagTag)),
      ).size,
    }));
  };
  return { ...store, getCheckIn };
};

const checkedIn = { canCheckIn: true, isCheckedIn: true };

// The expected list has one entry per flight, in order: "feeder-cancelled" gives two, of which the
// cancelled first one stays checked in though its check-in is closed.
test.each([
  [
    "of a late flight after its scheduled time",
    "still-waiting",
    [{ ...checkedIn, seats: 1, bags: 1 }],
  ],
  [
    "after a cancelled flight",
    "feeder-cancelled",
    [
      { canCheckIn: false, isCheckedIn: true, seats: 2, bags: 2 },
      { ...checkedIn, seats: 2, bags: 2 },
    ],
  ],
  ["of a flight with a stop, and of namesakes", "stop", [{ ...checkedIn, seats: 2, bags: 2 }]],
  ["of a flight told leg by leg", "stop-leg-by-leg", [{ ...checkedIn, seats: 1, bags: 1 }]],
])("the check-in %s is known, and stays so while its service fails", async (_, trip, expected) => {
  const { dispatch, getCheckIn } = await open(trip);
  expect(getCheckIn()).toEqual(expected);

  await sandbox.scriptAnswers({ path: "/online-check-in", status: 503 });
  // The unwrap throws if the thunk rejects, so a 503 from the check-in service must not fail the
  // refresh itself.
  await dispatch(fetchBookings()).unwrap();
  expect(getCheckIn()).toEqual(expected);
});

test("a flight that the check-in service no longer speaks of keeps its check-in, seats and bags", async () => {
  const { dispatch, getCheckIn } = await open("checked-in");
  const [before] = getCheckIn();
  expect(before).toEqual({ ...checkedIn, seats: 2, bags: 2 });

  // The answer names a single leg and leaves out the first flight, whose stored values must then
  // stand.
  const wayBack = { id: "HERHAMQV1", checkinAllowed: false, checkedIn: false };
  const data = { passengers: [{ firstName: "Noor", lastName: "Lindqvist", legs: [wayBack] }] };
  await sandbox.scriptAnswers({ path: "/online-check-in/ocistatus", body: { data } });
  await dispatch(fetchBookings()).unwrap();
  expect(getCheckIn()[0]).toMatchObject({ isCheckedIn: true, seats: 2, bags: 2 });
});

test("a check-in status that comes in leaves the search for another booking running", async () => {
  const { dispatch, getState, getRefs } = await open("family");
  // The delay keeps the search pending while the quicker status refresh runs to its end.
  await sandbox.scriptAnswers({ path: "/api/booking", delayMs: 100 });
  // Not awaited here, since the refresh has to finish in the middle of it.
  const search = sandbox.addTrip("one-way", { dispatch });
  await dispatch(refreshCheckInStatusOfBooking(getRefs()[0] ?? "")).unwrap();
  expect(getState().bookings.isFetchingSingle).toBe(true);
  await search;
  expect(getRefs()).toHaveLength(2);
});

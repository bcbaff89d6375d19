/*
 * Runs the booking selectors against states that are built from invented records. The tests cover
 * which journey counts as the next one, the order and the cut-off of the lists, the lookup by
 * reference and the check-in status. One test also holds the selectors to returning the same
 * object while the bookings stay the same. In the journeys given to createBooking an inner list is
 * one journey with a number for each flight, negative for the past.
 */
import { addDays, set } from "date-fns";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { selectArchivedBookings, selectUpcomingBookings } from "./bookingListSelectors";
import {
  makeSelectBookingByRef,
  selectBookingAndPassengersByRef,
  selectPassengerByBookingRefAndPaxIndex,
} from "./bookingSelectors";
import { bookingsSlice } from "./bookingsSlice";
import type { BookingDetails } from "./records/BookingDetails";
import type { BookingRetrieval } from "./records/BookingRetrieval";
import { getFlightSegments } from "./records/getFlightJourneys";
import { selectBookingsWithoutCheckInStatus } from "./selectBookingsWithoutCheckInStatus";
import {
  makeSelectUpcomingBookingSummary,
  selectCurrentLeg,
  selectUpcomingBooking,
} from "./selectUpcomingBooking";
import { createBooking } from "./testing/createBooking";
import { createBookingsStore } from "./testing/createBookingsStore";

/**
 * A snapshot only. Tests that dispatch something afterwards keep the store itself.
 */
const getState = (...records: BookingRetrieval[]) => createBookingsStore(...records).getState();
const getLegs = (booking: BookingDetails) => getFlightSegments(booking).flatMap(({ legs }) => legs);
const getRefs = (bookings: { reference: { reference: string } }[]) =>
  bookings.map(({ reference }) => reference.reference);

test("the upcoming booking is the one whose next journey arrives first", () => {
  // Its first journey is over and its second still ahead, so the booking has to count by the
  // second one.
  const half = createBooking({
    bookingRef: "half flown",
    journeys: [
      [-50, -40],
      [30, 35],
    ],
  });
  // The stored order matters: the half flown booking and "same arrival" both end with a flight at
  // 35, and the stable sort leaves the one stored first in front. "later" is stored before both
  // but arrives last, and the two bookings at 5 would win if they weren't left out.
  const state = getState(
    createBooking({ bookingRef: "later", journeys: [[50]] }),
    half,
    createBooking({ bookingRef: "same arrival", journeys: [[35]] }),
    createBooking({ bookingRef: "cancelled", journeys: [[5]], details: { isCancelled: true } }),
    createBooking({ bookingRef: "hidden", journeys: [[5]], details: { _notRetrievable: true } }),
    createBooking({ bookingRef: "flown", journeys: [[-50]] }),
  );
  // The journey back. Neither of its flights has landed, so its first one is the current leg.
  const back = half.bookingDetails.items[0]?.flightJourneys?.[1];

  expect(selectUpcomingBooking(state)).toBe(half.bookingDetails);
  expect(selectCurrentLeg(state)).toBe(back?.segments[0]?.legs[0]);
  expect(makeSelectUpcomingBookingSummary()(state)?.withinFlightDetailsRange).toBe(true);
  // Without records no journey is found, and both selectors answer undefined instead of throwing.
  expect(selectUpcomingBooking(getState())).toBeUndefined();
  expect(selectCurrentLeg(getState())).toBeUndefined();
});

test("a late flight stays the current one until it is expected to have landed", () => {
  const late = createBooking({ bookingRef: "late", journeys: [[-5, -3]] });
  const [, waiting] = getLegs(late.bookingDetails);
  const later = createBooking({ journeys: [[20]] });
  // Sets the expected landing of the second flight on the record itself, in hours from now. An
  // hour has 3,600,000 milliseconds, so -0.5 means half an hour ago.
  const expectIn = (hours: number) =>
    Object.assign(waiting ?? {}, {
      estimatedArrivalTime: new Date(Date.now() + hours * 3_600_000).toISOString(),
    });

  expectIn(2);
  const state = getState(later, late);
  // The flight at -3 would be over by its plan, but the estimate puts its landing two hours ahead,
  // which is still before the flight at 20.
  expect(selectUpcomingBooking(state)).toBe(late.bookingDetails);
  expect(selectCurrentLeg(state)).toBe(waiting);
  expectIn(-0.5);
  // The order of the journeys is memoised by the stored records and doesn't notice a change made
  // in place, so this check takes a new state.
  expect(selectUpcomingBooking(getState(later, late))).toBe(later.bookingDetails);
});

test("at a booking's last landing the next one takes its place, though nothing has changed", () => {
  const landing = createBooking({ bookingRef: "landing", journeys: [[-1]] });
  const later = createBooking({ bookingRef: "later", journeys: [[20]] });
  const state = getState(later, landing);
  expect(selectUpcomingBooking(state)).toBe(landing.bookingDetails);
  // The state stays the same object and only the clock moves. The sorted journeys may come from
  // the cache, while the search for one that is still ahead runs outside createSelector and asks
  // Date.now again each time.
  const clock = jest.spyOn(Date, "now");
  // The argument is worked out while the spy still calls the real clock, so the fixed time is two
  // hours from now.
  clock.mockReturnValue(Date.now() + 2 * 3_600_000);
  expect(selectUpcomingBooking(state)).toBe(later.bookingDetails);
  expect(selectCurrentLeg(state)).toBe(getLegs(later.bookingDetails)[0]);
  // The tests below reckon from the real time again.
  clock.mockRestore();
});

/** A booking whose last flight arrives a number of days ago, by the phone's calendar. */
const createReturned = (days: number, hours: number) => {
  // The reference carries both numbers, so the expected list can name the record.
  const record = createBooking({ bookingRef: `${days} days ago at ${hours}` });
  // Both date functions work in the device's time zone, and only the finished moment is written as
  // UTC. The day is therefore the phone's, whatever date the text shows.
  const arrival = set(addDays(new Date(), -days), { hours, minutes: 30 }).toISOString();
  Object.assign(record.bookingDetails.items[0]?.flightJourneys?.[0] ?? {}, { arrival });
  return record;
};

test("a booking leaves the current ones at the start of the third day after its arrival", () => {
  // 23:30 three days ago and 00:30 two days ago are only an hour apart, yet the first is gone and
  // the second still listed: the calendar day decides, not the hours that have passed.
  const records = [createReturned(2, 0), createReturned(3, 23), createReturned(3, 0)];
  expect(getRefs(selectUpcomingBookings(getState(...records)))).toEqual(["2 days ago at 0"]);
});

test("lists are ordered by day, records without one first, equals as stored", () => {
  // The empty date puts "a" first, "b" follows by its day although it is cancelled, and "c" and
  // "d" share a day and keep the order they were stored in.
  const records = [
    createBooking({ bookingRef: "c", flightDate: "2025-03-02" }),
    createBooking({ bookingRef: "a", flightDate: "" }),
    createBooking({ bookingRef: "b", flightDate: "2025-03-01", details: { isCancelled: true } }),
    createBooking({ bookingRef: "d", flightDate: "2025-03-02" }),
  ];
  const store = createBookingsStore(...records);
  for (const [index, record] of records.entries()) {
    // Gives REF0 to REF3, so that no two archived bookings share this reference.
    const alphaNumericRef = `REF${index}`;
    store.dispatch(
      bookingHistorySlice.actions.addArchivedBooking({
        ...createBooking({ ...record, alphaNumericRef }),
      }),
    );
  }
  expect(getRefs(selectUpcomingBookings(store.getState()))).toEqual(["a", "b", "c", "d"]);
  expect(getRefs(selectArchivedBookings(store.getState()))).toEqual(["a", "b", "c", "d"]);
});

test("an answer stays the same object while the bookings do, whatever flags change", () => {
  const store = createBookingsStore(createBooking({ journeys: [[20]] }), createBooking());
  // Made once and used in both rounds, since a new selector would start with an empty cache.
  const selectBooking = makeSelectBookingByRef();
  const selectors = [
    selectUpcomingBooking,
    selectUpcomingBookings,
    selectArchivedBookings,
    selectBookingsWithoutCheckInStatus,
    makeSelectUpcomingBookingSummary(),
    selectBookingAndPassengersByRef("ABCDEF"),
    (state: ReturnType<typeof getState>) => selectBooking(state, "ABCDEF"),
  ];
  const before = selectors.map((select) => select(store.getState()));
  store.dispatch(bookingsSlice.actions.resetFetching());
  store.dispatch({ type: "bookings/fetchBookings/pending" });
  const after = selectors.map((select) => select(store.getState()));

  // Shows that the second action did change the state. Without this, unchanged answers would prove
  // nothing.
  expect(store.getState().bookings.isFetchingAll).toBe(true);
  // Compares by identity, as a copy with equal content would still make components draw again. In
  // a failure the position of the false tells which selector it was.
  expect(after.map((answer, index) => answer === before[index])).toEqual(selectors.map(() => true));
});

test("a booking is found by the exact text of any of its references", () => {
  const record = createBooking({ journeys: [[100], [200]], returnRef: "RETURN" });
  const state = getState(record);
  const select = makeSelectBookingByRef();
  expect(select(state, "71000001")).toBe(record);
  expect(select(state, "ABCDEF")).toBe(record);
  expect(select(state, "RETURN")).toBe(record);
  // Upper and lower case differ, and an empty or undefined reference finds nothing rather than
  // some record.
  expect([select(state, "abcdef"), select(state, ""), select(state, undefined)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // Passengers are counted from 0. This booking has one, so index 1 gives undefined, just as an
  // unknown reference does.
  expect(selectPassengerByBookingRefAndPaxIndex("ABCDEF", 0)(state)?.isDocs).toBe(false);
  expect(selectPassengerByBookingRefAndPaxIndex("ABCDEF", 1)(state)).toBeUndefined();
  expect(selectPassengerByBookingRefAndPaxIndex("XXXXXX", 0)(state)).toBeUndefined();
});

test("a known check-in status counts, also when check-in is closed", () => {
  const known = createBooking();
  // The selector asks whether the flag is a boolean, not whether it is true, so false takes this
  // booking off the list. The untouched one has no flag and stays.
  Object.assign(known.bookingDetails.items[0]?.flightJourneys?.[0]?.segments[0] ?? {}, {
    _canCheckIn: false,
  });
  const unknown = createBooking();
  expect(selectBookingsWithoutCheckInStatus(getState(known, unknown))).toEqual([unknown]);
});

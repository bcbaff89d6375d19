/*
 * Checks that generated bookings and passes work with the app's own store, readers and selectors,
 * and that typed passenger counts are read within their limits. The store tests generate a
 * booking, add passes and look at the resulting state. Each run creates its own store, so nothing
 * carries over; only the passenger list is shared, and it is not changed.
 */
import { addDays } from "date-fns/addDays";
import { addHours } from "date-fns/addHours";
import { addBoardingPasses, readBoardingPassStorePassenger } from "@/features/boarding-passes";
import { selectBoardingPassesByBookingReferenceAndLeg } from "@/features/boarding-passes/shared";
import {
  bookingsSlice,
  getBookingAlphaNumericRef,
  getLegsFromBooking,
  readBookingRetrieval,
} from "@/features/bookings";
import { createBookingsStore } from "@/features/bookings/testing/createBookingsStore";
import { generateBoardingPass } from "./generateBoardingPass";
import { generateBooking } from "./generateBooking";
import { readPassengerCount } from "./readPassengerCount";

/**
 * The order matters: place 0 is Lucy and place 1 is Oscar, here and in the expected names.
 */
const pax = [
  { firstName: "Lucy", lastName: "Wood" },
  { firstName: "Oscar", lastName: "Mason" },
];

// The last value is the number of flights, from which the expected passes follow: two passengers
// on two flights have four.
test.each([
  ["one way", undefined, 1],
  ["there and back", addDays(new Date(), 3), 2],
])("%s: each flight has its pass, and the next start keeps everything", async (...given) => {
  const [, inboundDate, flights] = given;
  // Five hours ahead, and so before a return in three days.
  const outboundDate = addHours(new Date(), 5);
  const { dispatch, getState } = createBookingsStore();
  const booking = generateBooking({ pax, outboundDate, inboundDate, bookingRef: "7654321" });
  dispatch(bookingsSlice.actions.addBookingManually(booking));
  await dispatch(addBoardingPasses([0, 1].map((place) => generateBoardingPass(booking, place))));

  // Turning the state into JSON and back imitates a restart: keys with undefined vanish and only
  // plain data survives.
  const { bookings, boardingpasses } = JSON.parse(JSON.stringify(getState()));
  // The reader has to return each stored booking with the same content; a rejected or altered
  // record fails here.
  expect(bookings.data.map(readBookingRetrieval)).toEqual(bookings.data);
  expect(
    boardingpasses.boardingPasses.flatMap(
      (one: unknown) => readBoardingPassStorePassenger(one) ?? [],
    ),
  ).toHaveLength(2 * flights);

  const { bookingDetails } = booking;
  const legs = bookingDetails ? getLegsFromBooking(bookingDetails) : [];
  const reference = getBookingAlphaNumericRef(bookingDetails);
  // Looks the passes up in the live state, leg by leg, so a pass that matches no flight would be
  // missed here.
  const passes = legs.map((leg) =>
    selectBoardingPassesByBookingReferenceAndLeg(getState(), reference, leg),
  );
  // For two flights this is Lucy and Oscar twice, in the order in which they were added.
  expect(passes.map((ofLeg) => ofLeg.map(({ firstName }) => firstName))).toEqual(
    Array.from({ length: flights }, () => ["Lucy", "Oscar"]),
  );
});

test("passes that are generated again replace the earlier ones, as after a new ticket", async () => {
  const { dispatch, getState } = createBookingsStore();
  const booking = generateBooking({ pax, outboundDate: new Date(), bookingRef: "7654321" });
  await dispatch(addBoardingPasses(generateBoardingPass(booking, 1)));
  // The second call draws a new ticket number for the same passenger and flight. One remaining
  // pass shows that the ticket number does not tell passes apart.
  await dispatch(addBoardingPasses(generateBoardingPass(booking, 1)));
  expect(getState().boardingpasses.boardingPasses).toHaveLength(1);
});

// Parsing stops at the first character that is no digit, so "2.9" gives 2. Empty text and words
// give NaN, which fails both comparisons.
test.each([
  ["1", 1],
  ["50 people", 50],
  ["2.9", 2],
  ["51", undefined],
  ["0", undefined],
  ["-1", undefined],
  ["", undefined],
  ["two", undefined],
])("a typed count of %p means %p", (text, count) => {
  expect(readPassengerCount(text)).toBe(count);
});

/*
 * Checks what each way of removing a booking does to the current bookings, the flight history and
 * the boarding passes, which are slices of one store. Each test fills its own store, dispatches
 * the action and compares the references that are left, so a removal that takes too much fails as
 * well as one that takes too little. A booking has several codes, a numeric one and one for each
 * direction, and many cases differ only in which of them is used.
 */
import { addBoardingPasses } from "@/features/boarding-passes";
import { languageReady } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { bookingHistorySlice } from "./bookingHistorySlice";
import { bookingsSlice } from "./bookingsSlice";
import { getFlightJourneys } from "./records/getFlightJourneys";
import { removeArchivedBooking } from "./removeArchivedBooking";
import { removeBooking } from "./removeBooking";
import { removeBookingWithUnmatchedFilekeyInJwt } from "./removeBookingWithUnmatchedFilekeyInJwt";
import { createBooking } from "./testing/createBooking";
import { createBookingsStore } from "./testing/createBookingsStore";

// Jest lifts this call above the imports, so the code that removes bookings gets the mock and no
// real dialog opens.
jest.mock("@/services/platform/dialog", () => ({ showDialog: jest.fn() }));

// Jest waits for a promise returned here. The alert is compared with whole translated sentences,
// so the texts must be loaded first.
beforeAll(() => languageReady);

/**
 * Both records are shared by the tests, which spread a copy where they need a change.
 */
const first = createBooking({ bookingRef: "71000001", alphaNumericRef: "AAAAAA" });
const second = createBooking({ bookingRef: "71000002", alphaNumericRef: "BBBBBB" });

/**
 * Stores one passenger with one pass for each reference. The cast lets the pass do without its
 * other fields, as these tests look only at the reference.
 */
const storePasses = (store: ReturnType<typeof createBookingsStore>, ...references: string[]) =>
  store.dispatch(
    addBoardingPasses(
      references.map((bookingReference) => ({
        firstName: "Ann",
        lastName: "Sample",
        bookingReference,
        passes: [{ flight: "QV1" } as never],
      })),
    ),
  );
const getPassRefs = ({ getState }: ReturnType<typeof createBookingsStore>) =>
  getState().boardingpasses.boardingPasses.map(({ bookingReference }) => bookingReference);

test("removing a booking takes its passes along and nothing else", async () => {
  const store = createBookingsStore(first, second);
  await storePasses(store, "AAAAAA", "BBBBBB");

  // No booking has this code, so both bookings and both passes must survive.
  await store.dispatch(removeBooking("CCCCCC"));
  expect([store.getRefs().length, getPassRefs(store).length]).toEqual([2, 2]);

  // The booking is named by its number while its pass lies under AAAAAA, so the removal has to
  // find the pass through the booking's other code.
  await store.dispatch(removeBooking("71000001"));
  expect([store.getRefs(), getPassRefs(store)]).toEqual([["71000002"], ["BBBBBB"]]);
});

test("a booking stored under the code as it was typed is removed by the one its card shows", async () => {
  // Only the outer `bookingRef` is changed; the details still say 71000001, which is the code the
  // card reads.
  const store = createBookingsStore({ ...first, bookingRef: "71000001/1" }, second);
  await store.dispatch(removeBooking("71000001"));
  expect(store.getRefs()).toEqual(["71000002"]);
});

test("the passes of a booking go with it under whichever of its codes they lie", async () => {
  // With two journeys, `returnRef` becomes the code of the second one. The booking then answers to
  // 71000001, ABCDEF and RETURN.
  const journeys = [[100], [200]];
  const booking = createBooking({ bookingRef: "71000001", returnRef: "RETURN", journeys });
  const store = createBookingsStore(booking);
  // Three of the four passes belong to the booking, one of them under its return code in lower
  // case.
  await storePasses(store, "71000001", "ABCDEF", "return", "BBBBBB");
  await store.dispatch(removeBooking("RETURN"));
  expect([store.getRefs(), getPassRefs(store)]).toEqual([[], ["BBBBBB"]]);

  // The booking is no longer current at this point, so removing it from the history has to take
  // the new pass along.
  await storePasses(store, "RETURN");
  store.dispatch(bookingHistorySlice.actions.addArchivedBooking(booking));
  store.dispatch(removeArchivedBooking("71000001"));
  expect([store.getHistoryRefs(), getPassRefs(store)]).toEqual([[], ["BBBBBB"]]);
});

test("removing from the history keeps the passes of a booking that is current as well", async () => {
  const store = createBookingsStore(first);
  await storePasses(store, "AAAAAA", "BBBBBB");
  // The second record is added twice, yet the history must list it once.
  for (const record of [first, second, second]) {
    store.dispatch(bookingHistorySlice.actions.addArchivedBooking(record));
  }
  expect(store.getHistoryRefs()).toEqual(["71000001", "71000002"]);

  store.dispatch(removeArchivedBooking("71000002"));
  expect([store.getHistoryRefs(), getPassRefs(store)]).toEqual([["71000001"], ["AAAAAA"]]);
  // The history entry goes, found by its letter code in lower case, but the pass stays because
  // `first` is still a current booking with a flight ahead.
  store.dispatch(removeArchivedBooking("aaaaaa"));
  expect([store.getHistoryRefs(), getPassRefs(store)]).toEqual([[], ["AAAAAA"]]);
});

test("a past booking that a failed refresh has left among the current ones is removed there, too", async () => {
  // It departed 100 hours ago, unlike `first` in the test above, and that is why its current
  // record and its pass go too.
  const past = createBooking({ alphaNumericRef: "AAAAAA", journeys: [[-100]] });
  const store = createBookingsStore(past, second);
  await storePasses(store, "AAAAAA", "BBBBBB");
  store.dispatch(bookingHistorySlice.actions.addArchivedBooking(past));

  store.dispatch(removeArchivedBooking("AAAAAA"));
  expect([store.getRefs(), store.getHistoryRefs()]).toEqual([["71000002"], []]);
  expect(getPassRefs(store)).toEqual(["BBBBBB"]);
});

/**
 * The payload is the middle of three parts separated by dots, as in a compact JWS. The base64url
 * alphabet has "-" and "_" where plain base64 has "+" and "/".
 */
const createToken = (payload: object) =>
  `e30.${Buffer.from(JSON.stringify(payload)).toString("base64url")}.x`;
const withToken = (bookingRef: string, jws: string | undefined, alphaNumericRef = "AAAAAA") =>
  createBooking({ bookingRef, alphaNumericRef, flightDate: "2025-03-09", details: { jws } });

test("bookings whose token names another booking are removed together, with one alert", () => {
  // Booking 1 matches its token. Its name has a two-byte letter, and of three "?" or ">" in a row
  // one ends a three-byte group, which puts "_" and "-" into the token. Bookings 2 and 7 name a
  // foreign code; 3, 4 and 5 give no code to compare and are kept.
  const store = createBookingsStore(
    withToken("1", createToken({ bookingReference: "AAAAAA", name: "Müller???>>>" })),
    withToken("2", createToken({ bookingReference: "BBBBBB" })),
    withToken("3", createToken({})),
    withToken("4", "unreadable"),
    withToken("5", undefined),
    withToken("6", createToken({ bookingReference: "BBBBBB" }), ""),
    withToken("7", createToken({ bookingReference: "CCCCCC" })),
  );
  store.dispatch(removeBookingWithUnmatchedFilekeyInJwt());
  // The second run finds nothing left to remove and must not show another alert.
  store.dispatch(removeBookingWithUnmatchedFilekeyInJwt());

  expect(store.getRefs()).toEqual(["1", "3", "4", "5", "6"]);
  // The whole list of calls is compared, so one dialog too many fails the test.
  expect(jest.mocked(showDialog).mock.calls).toEqual([
    [
      {
        title: "Sorry for the inconvenience",
        message:
          "Due to technical issues, we had to remove the following booking(s) :\n\n" +
          "Booking reference: 2\n Departure date: 09 Mar 2025\n\n" +
          "Booking reference: 7\n Departure date: 09 Mar 2025\n\n" +
          "Feel free to add them back at any time.",
      },
    ],
  ]);
});

test("a booking removed for its token takes its passes along and nothing else", async () => {
  // The token names neither code of the booking, whose passes lie under both its letter code and
  // its number.
  const jws = createToken({ bookingReference: "OTHERS" });
  const store = createBookingsStore(first, withToken("71000002", jws, "BBBBBB"));
  await storePasses(store, "AAAAAA", "BBBBBB", "71000002");
  store.dispatch(removeBookingWithUnmatchedFilekeyInJwt());
  expect([store.getRefs(), getPassRefs(store)]).toEqual([["71000001"], ["AAAAAA"]]);
});

// Each row gives the codes of the way there, the code in the token and whether the booking stays.
// The way back has RETURN in every row. An incomplete set of codes can't prove a mismatch, so the
// last two rows keep the booking.
test.each([
  ["another booking's code", ["AAAAAA", "BBBBBB"], "OTHERS", false],
  ["its second code", ["AAAAAA", "BBBBBB"], "BBBBBB", true],
  ["the code of the way back", ["AAAAAA"], "RETURN", true],
  ["a code that may be the missing one", [undefined, "BBBBBB"], "AAAAAA", true],
  ["a code while the way there has none", [], "AAAAAA", true],
])("whether a booking whose token holds %s is kept", (_case, codes, token, isKept) => {
  const jws = createToken({ bookingReference: token });
  const journeys = [[100], [200]];
  const { bookingDetails, ...record } = createBooking({
    journeys,
    returnRef: "RETURN",
    details: { jws },
  });
  // `createBooking` gives a journey exactly one code, so the list is replaced afterwards. This
  // takes effect only on the journey object that `bookingDetails` itself holds.
  const [there] = getFlightJourneys(bookingDetails);
  Object.assign(there ?? {}, { bookingRefs: codes.map((reference) => ({ reference })) });
  const store = createBookingsStore({ ...record, bookingDetails });
  store.dispatch(removeBookingWithUnmatchedFilekeyInJwt());
  expect(store.getRefs()).toHaveLength(isKept ? 1 : 0);
});

test("a booking added by hand needs a date and mustn't be there already", () => {
  const { addBookingManually, reset } = bookingsSlice.actions;
  const store = createBookingsStore();
  store.dispatch(addBookingManually({ ...first, flightDate: "" }));
  expect(store.getRefs()).toEqual([]);

  store.dispatch(addBookingManually(first));
  // The typed code is the letter code of `first` in lower case, so it counts as a duplicate
  // although the two stored references differ.
  store.dispatch(addBookingManually({ ...second, bookingRef: "aaaaaa" }));
  expect(store.getRefs()).toEqual(["71000001"]);
  expect(store.getState().bookings.error).toBe("duplicated_booking");

  store.dispatch(bookingHistorySlice.actions.addArchivedBooking(second));
  // The reset belongs to the bookings slice, but the history has to be emptied by it as well.
  store.dispatch(reset());
  expect([store.getRefs(), store.getHistoryRefs()]).toEqual([[], []]);
});

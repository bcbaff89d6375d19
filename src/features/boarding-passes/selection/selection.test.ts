/*
 * Checks the selectors and pass helpers against hand-built states, without a mounted store. Passes
 * are made relative to the present hour, put through the parser under a booking reference and
 * joined with stored or archived bookings in one state. The number lists given to createBooking
 * hold hours until departure, one inner list per journey. Expected results name flights, seats or
 * counts, so a wrong choice shows which pass was taken.
 */
import { addHours } from "date-fns/addHours";
import { formatISO } from "date-fns/formatISO";
import type { BookingRetrieval } from "@/features/bookings";
import { findFlightOfPass, getPassDate } from "@/features/bookings/shared";
import { createBooking } from "@/features/bookings/testing/createBooking";
import type { RootState } from "@/state/RootState";
import type { PassData } from "../BoardingPassStorePassenger";
import { parseBoardingPassPassenger } from "../parseBoardingPassPassenger";
import { findNextPass } from "./findNextPass";
import { groupBoardingPassesBySegment } from "./groupBoardingPassesBySegment";
import {
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
} from "./selectBoardingPasses";

/**
 * A pass that arrives, by the device's own clock, in so many hours. One hour ahead may read as the present
 * time when the clocks go back.
 */
const createPass = (flight: string, hoursToArrival: number, pass: Partial<PassData> = {}) => {
  // formatISO writes the device's local time with its offset, so characters 11 to 16 are the local
  // clock: "2045-03-05T23:30:00-05:00" gives "23:30". toISOString would give UTC here and shift
  // the arrival by the device's offset.
  const arrival = formatISO(addHours(new Date(), hoursToArrival));
  return {
    flight,
    arrivalDate: getPassDate(arrival),
    arrivalTime: arrival.slice(11, 16),
    ...pass,
  } as PassData;
};

/**
 * Goes through the parser so that each entry has the shape the selectors read, with
 * bookingReference beside pass. Lists of several references are joined by spreading.
 */
const store = (bookingReference: string, ...passes: PassData[]) =>
  parseBoardingPassPassenger({ firstName: "Ann", lastName: "Sample", bookingReference, passes });

/**
 * Holds just the three slices these selectors read, hence the cast. A selector that starts to read
 * another slice needs it added here.
 */
const createState = (
  boardingPasses: ReturnType<typeof store>,
  stored: BookingRetrieval[] = [],
  archived: BookingRetrieval[] = [],
) =>
  ({
    boardingpasses: { boardingPasses },
    bookings: { data: stored },
    bookingHistory: { data: archived },
  }) as unknown as RootState;

const select = (state: RootState, reference?: string) =>
  selectBoardingPassesByBookingReference(state, reference).map(({ pass }) => pass.flight);

test("a booking has passes until they arrive; without a reference time doesn't matter", () => {
  // Takes the date out to put it back in lower case: the letters of the month must be read in
  // either case.
  const { arrivalDate, ...rest } = createPass("QV4", 2);
  const state = createState([
    ...store("ABCDEF", createPass("QV1", -1), createPass("QV2", 2)),
    ...store("ABCDEF", createPass("QV3", 2, { arrivalTime: undefined }), {} as PassData),
    ...store("ABCDEF", { ...rest, arrivalDate: arrivalDate?.toLowerCase() }),
    ...store("abcdef", createPass("QV5", 2)),
  ]);
  // QV1 landed an hour ago, QV3 has no arrival time, the empty pass has no data and QV5 stands
  // under "abcdef", which is another code because case counts. Without a reference no arrival is
  // worked out, so all six remain in stored order.
  expect(select(state, "ABCDEF")).toEqual(["QV2", "QV4"]);
  expect(select(state)).toEqual(["QV1", "QV2", "QV3", undefined, "QV4", "QV5"]);
});

test("a booking has the passes under each of its codes, and none of them once it is archived", () => {
  const journeys = [[100], [200]];
  const booking = createBooking({ bookingRef: "71000009", returnRef: "RETURN", journeys });
  // The place in this list becomes the flight, so "0" is the pass under the booking number, "1"
  // and "2" those under the two reservation codes, "3" the one that differs by case, and "5" the
  // one without a reference.
  const references = ["71000009", "ABCDEF", "RETURN", "return", "OTHERS", undefined];
  const passes = references.flatMap((reference = "", index) =>
    store(reference, createPass(`${index}`, 2)),
  );
  // Asking by either code also finds the passes under the other code and under the booking number.
  for (const reference of ["ABCDEF", "RETURN"]) {
    expect(select(createState(passes, [booking]), reference)).toEqual(["0", "1", "2"]);
  }
  // Archiving hides the passes under all three references of the booking. "return" isn't among
  // them.
  expect(select(createState(passes, [], [booking]))).toEqual(["3", "4", "5"]);
  // Past, but still in the stored list and not in the history. Such a record counts as archived
  // too, so the result is the same.
  const past = createBooking({
    bookingRef: "71000009",
    returnRef: "RETURN",
    journeys: [[-100], [-90]],
  });
  expect(select(createState(passes, [past]))).toEqual(["3", "4", "5"]);
  // The same booking is in the history and, with flights ahead, among the current ones. Its
  // references are then struck from the archived set and nothing is hidden.
  expect(select(createState(passes, [booking], [past]))).toHaveLength(6);
});

test("a flight that lands hours ago by the device's clock keeps its pass until it has landed", () => {
  // The pass claims an arrival five hours ago, while the booking knows the real instant of a
  // flight that takes two hours. Departing in one hour it lands in three; having departed three
  // hours ago it landed an hour ago, unless an estimate says later.
  const flyWest = (departsIn: number, estimatedArrivalTime?: string) => {
    const booking = createBooking({ journeys: [[departsIn]] });
    const [segment] = booking.bookingDetails.items[0]?.flightJourneys?.[0]?.segments ?? [];
    if (!segment?.legs[0]) throw new Error("The booking has no flight.");
    // Set before the booking enters a state, because selectors compare inputs by identity and
    // wouldn't notice a later change.
    segment.legs[0].estimatedArrivalTime = estimatedArrivalTime;
    const pass = createPass("QV1504", -5, {
      originAirportCode: "FRA",
      departureDate: getPassDate(segment.departure),
    });
    return { booking, pass };
  };
  const count = ({ booking, pass }: ReturnType<typeof flyWest>, change: Partial<PassData> = {}) =>
    select(createState(store("ABCDEF", { ...pass, ...change }), [booking]), "ABCDEF").length;

  expect(count(flyWest(1))).toBe(1);
  expect(count(flyWest(-3))).toBe(0);
  expect(count(flyWest(-3, formatISO(addHours(new Date(), 1))))).toBe(1);
  // With another airport, or another day as below, the pass fits no flight of the booking. Nothing
  // then outweighs its own arrival time, which is past.
  expect(count(flyWest(1), { originAirportCode: "MUC" })).toBe(0);
  expect(count(flyWest(1), { departureDate: "01JAN 2020" })).toBe(0);
});

test("a leg has the passes of its flight on its own day, whatever the device's zone", () => {
  const flight = { originAirportCode: "JFK", departureDate: "05MAR 2045" };
  // Only the first pass fits in everything: the second lacks the carrier, the third is for the
  // next day and the fourth starts at another airport.
  const state = createState(
    store(
      "ABCDEF",
      createPass("QV12", 2, flight),
      createPass("12", 2, flight),
      createPass("QV12", 2, { ...flight, departureDate: "06MAR 2045" }),
      createPass("QV12", 2, { ...flight, originAirportCode: "EWR" }),
    ),
  );
  // In UTC this is already 04:30 on the sixth, but a pass bears the day at the airport, the fifth.
  const departure = "2045-03-05T23:30:00-05:00";
  const leg = { carrier: "QV", flightNumber: "12", origin: "JFK", departure };
  expect(selectBoardingPassesByBookingReferenceAndLeg(state, "ABCDEF", leg)).toHaveLength(1);
  expect(selectBoardingPassesByBookingReferenceAndLeg(state, "ABCDEF")).toEqual([]);
});

test("the passes stay the same list while a refresh changes nothing about them", () => {
  const passes = store("ABCDEF", createPass("QV1", 2));
  // Each call gets a new state with a new list of bookings, as after a refresh. toBe compares
  // identity, so an equal copy would fail.
  const selectAgain = () =>
    selectBoardingPassesByBookingReference(createState(passes, [createBooking()]), "ABCDEF");
  expect(selectAgain()).toBe(selectAgain());
});

test("flights stand in the order of their first pass, each day by itself", () => {
  // The second QV10 of the fifth comes after QV20 and must still join the first group. The QV10 of
  // the sixth gets a group of its own.
  const passes = [
    ["QV10", "05MAR 2045"],
    ["QV20", "05MAR 2045"],
    ["QV10", "05MAR 2045"],
    ["QV10", "06MAR 2045"],
  ].map(([flight = "", departureDate]) => createPass(flight, 1, { departureDate }));
  const groups = groupBoardingPassesBySegment(store("ABCDEF", ...passes));
  expect([...groups].map(([key, { length }]) => [key, length])).toEqual([
    ["QV10 05MAR 2045", 2],
    ["QV20 05MAR 2045", 1],
    ["QV10 06MAR 2045", 1],
  ]);
});

/** For a flight of `createBooking`, which takes two hours. */
const createBookedPass = (departsIn: number) =>
  createPass("QV1504", departsIn + 2, {
    originAirportCode: "FRA",
    departureDate: getPassDate(addHours(new Date(), departsIn).toISOString()),
    seat: `${departsIn}`,
  });

/**
 * Its flight isn't in the booking under "ABCDEF", which holds QV1504 only.
 */
const lost = createPass("QV1", 3, { seat: "lost" });
/**
 * No booking is stored under "OTHERS", so nothing confirms or denies this flight.
 */
const later = store("OTHERS", createPass("QV7", 30, { seat: "later" }));

// Seats are named after the hours to departure, which makes the expected seat readable. Read
// downwards, the rows rank the passes: a coming flight the booking holds, one of an unknown
// booking, a lost flight, then the latest that landed. In the third row the lost flight arrives in
// 3 hours and still yields to the one in 30.
test.each([
  ["23", "the next one, wherever it stands", [71, 23, -49], []],
  ["23", "of a flight that its booking still holds", [23], store("ABCDEF", lost)],
  [
    "later",
    "of a booking that isn't stored, if need be",
    [-49],
    [...later, ...store("ABCDEF", lost)],
  ],
  ["lost", "of a lost flight before one that has landed", [-49], store("ABCDEF", lost)],
  ["-49", "the last one when all have landed", [-97, -49], []],
])("the pass %s is needed: %s", (seat, _, departures, others) => {
  // The flights share one number, so the journeys lie at least 48 hours apart to give each its own
  // day.
  const booking = createBooking({ journeys: [[-97], [-49], [23], [71]] });
  const passes = [...others, ...store("ABCDEF", ...departures.map(createBookedPass))];
  expect(findNextPass(createState(passes, [booking]), passes)?.pass.seat).toBe(seat);
});

const cancelledBooking = createBooking({ journeys: [[23]], details: { isCancelled: true } });
const bookingOfCancelledFlight = createBooking({ journeys: [[23]] });
const cancelledJourney = bookingOfCancelledFlight.bookingDetails.items[0]?.flightJourneys?.[0];
// Marks the leg in place. If the path above found nothing, the mark would go to a throwaway object
// and the flight case would fail.
Object.assign(cancelledJourney?.segments[0]?.legs[0] ?? {}, { operationalState: "CNL" });

test.each([
  ["booking", cancelledBooking],
  ["flight", bookingOfCancelledFlight],
])("the pass of a cancelled %s isn't needed while there is another one", (_case, booking) => {
  // The cancelled flight stands first and leaves earlier, so it would win if it weren't cancelled.
  const passes = [...store("ABCDEF", createBookedPass(23)), ...later];
  expect(findNextPass(createState(passes, [booking]), passes)?.pass.seat).toBe("later");
});

test("a pass belongs to the flight of its own day", () => {
  const { bookingDetails } = createBooking({ journeys: [[23], [71]] });
  // Skips the first journey and takes the segments of the second, the one 71 hours ahead.
  const [, { segments = [] } = {}] = bookingDetails.items[0]?.flightJourneys ?? [];
  expect(findFlightOfPass(createBookedPass(71), bookingDetails)).toBe(segments[0]);
  // Without a day only the flight itself can be compared, and the first journey's segment is taken
  // although the pass was made for the second.
  const withoutDay = { ...createBookedPass(71), departureDate: null };
  expect(findFlightOfPass(withoutDay, bookingDetails)?.segmentId).toBe("I0J0S0");
});

/*
 * Checks how check-in answers are merged into a booking: seats and bags per passenger, the
 * check-in mark per flight, and what is kept from an earlier record. Bookings and statuses are
 * built once at the top and shared, so the code under test mustn't change them. Seats are observed
 * through mergeSeats and bags through getCheckedBagsByPassenger, not by reading the passengers'
 * details directly.
 */
import { UTCDate } from "@date-fns/utc";
import { format } from "date-fns";
import { changeField } from "@/common/testing/changeField";
import { isCheckinAvailable } from "../flight-rules/isCheckinAvailable";
import type { BookingPax } from "../records/BookingPax";
import { getBookingPassengers } from "../records/getBookingPassengers";
import { getFlightSegments } from "../records/getFlightJourneys";
import { type OciCheckInStatus, readOciCheckInStatus } from "../records/OciCheckInStatus";
import { createBooking, createPassenger } from "../testing/createBooking";
import { addOciData } from "./addOciData";
import { getCheckedBagsByPassenger } from "./checkedBags";
import { keepKnownCheckIn } from "./keepKnownCheckIn";
import { mergeSeats } from "./mergeSeats";
import { removeCancelledPax } from "./removeCancelledPax";

/**
 * Each inner list makes a journey and each number in it one flight, so this booking has two
 * journeys of a single flight.
 */
const journeys = [[10], [200]];
const couple = ["Ann-Marie", "Ben"].map((firstName) => createPassenger({ firstName }, journeys));
const record = createBooking({ journeys, details: { paxes: couple } });
const [outbound, inbound] = record.bookingDetails.items[0]?.flightJourneys ?? [];

/**
 * A status in which one passenger is checked in on one flight, by default the outbound one. The
 * leg id has to equal the key that addOciData builds from route, flight name and date; the UTC
 * date keeps it independent of the machine's time zone.
 */
const createStatus = (firstName: string, departure = outbound?.departure): OciCheckInStatus => ({
  passengers: [
    {
      firstName,
      lastName: "SAMPLE",
      legs: [
        {
          id: `FRAPMIQV1504${format(new UTCDate(departure ?? 0), "yyyyMMdd")}`,
          checkinAllowed: true,
          checkedIn: true,
          paxLegDetail: { seatCode: "12A", checkedBags: [{ bagTag: "1" }] },
        },
      ],
    },
  ],
});
/**
 * One list of bag tags per passenger, in booking order, so [["1"], []] means that only the first
 * has a bag.
 */
const getTags = (passengers: BookingPax[]) =>
  getCheckedBagsByPassenger(passengers).map(({ checkedBagsBySegment }) =>
    checkedBagsBySegment.flatMap(({ checkedBags }) => checkedBags.map(({ bagTag }) => bagTag)),
  );

const withAnnsBag = addOciData(record, createStatus("Ann-Marie"));
const withBensBag = addOciData(record, createStatus("Ben"));

test("seats and bags come to the passenger with the same name in any letter case", () => {
  const passengers = addOciData(record, createStatus("ANN-MARIE"));
  const checkedIn = createBooking({ details: { paxes: passengers } });

  expect(getTags(passengers)).toEqual([["1"], []]);
  expect(mergeSeats([], checkedIn, 0, 0)).toEqual([
    { passengerName: "ANN-MARIE SAMPLE", seat: "12A" },
  ]);
  // A seat from check-in and a reservation for somebody else both survive the merge.
  const reserved = { passengerName: "ben sample", seat: "9C" };
  expect(mergeSeats([reserved], checkedIn, 0, 0).map(({ seat }) => seat)).toEqual(["12A", "9C"]);
  // The passengers that were passed in are still without bags, so addOciData has worked on a copy.
  expect(getTags(couple)).toEqual([[], []]);
});

test("of two passengers of one name each has a seat of their own", () => {
  // Ann and ANN count as one name, so the two reservations must be handed out one apiece: 1A and
  // 2B, not 1A twice.
  const paxes = ["Ann", "Ben", "ANN"].map((firstName) => createPassenger({ firstName }, journeys));
  const namesakes = createBooking({ journeys, details: { paxes } });
  const reserved = ["1A", "2B"].map((seat) => ({ passengerName: "Ann Sample", seat }));
  expect(mergeSeats(reserved, namesakes, 0, 0).map(({ seat }) => seat)).toEqual(["1A", "2B"]);
});

// The first row finds no passenger, the second finds Ben but no flight for the id, and the last
// two return before any matching.
test.each([
  ["another passenger", createStatus("CHRIS")],
  ["another day", createStatus("BEN", "2025-01-01T00:00:00Z")],
  ["nobody", { passengers: [] }],
  ["no answer", undefined],
])("a status about %s changes no passenger", (_, status) => {
  expect(addOciData(record, status)).toEqual(couple);
});

const { passengers } = createStatus("BEN");
/**
 * The inbound entry stands first and both have the same route, so only the date can tell which
 * flight an entry means. Index 1, the outbound flight, is the one open for check-in.
 */
const segments = [inbound, outbound].map((journey, index) => ({
  origin: "FRA",
  destination: "PMI",
  date: journey?.departure.slice(0, 10) ?? "",
  checkinApplicable: index === 1,
}));
const [ofInbound, ofOutbound] = segments;
const [ben] = passengers ?? [];

// Expected are the marks in booking order, outbound first. A flight missing from a readable list
// is false, but where the list is absent or an entry can't be read the answer is undefined, as
// that entry may have meant the flight. With [null, ofOutbound] the outbound flight is true and
// the inbound one undefined.
test.each<[string, object, (boolean | undefined)[]]>([
  ["names both journeys", { passengers, segments }, [true, false]],
  ["names one", { passengers, segments: [ofOutbound] }, [true, false]],
  ["names none", { passengers, segments: [] }, [false, false]],
  ["has no list of them", { passengers }, [undefined, undefined]],
  ["has no passengers", { segments }, []],
  ["holds an empty entry", { passengers, segments: [null, ofOutbound] }, [true, undefined]],
  [
    "has an entry without a day",
    { passengers, segments: [ofInbound, { ...ofOutbound, date: 7 }] },
    [undefined, false],
  ],
  [
    "has a leg without an id",
    { passengers: [{ ...ben, legs: [{ checkinAllowed: false }, ...(ben?.legs ?? [])] }], segments },
    [true, false],
  ],
  [
    "has only a leg that can't be read",
    { passengers: [{ ...ben, legs: [null] }], segments },
    [undefined, false],
  ],
])("check-in by a status that %s", (_case, status, expected) => {
  // The raw status goes through the same reader as a real answer, which is where malformed entries
  // are dealt with.
  const marks = isCheckinAvailable(record, readOciCheckInStatus(status));
  expect(marks.map(({ canCheckin }) => canCheckin)).toEqual(expected);
});

test("check-in is open also for a leg that the booking names without its carrier", () => {
  const leg = "bookingDetails.items.0.flightJourneys.0.segments.0.legs.0";
  const withoutCarrier = changeField(record, `${leg}.carrier`);
  expect(isCheckinAvailable(withoutCarrier, { passengers, segments })[0]?.canCheckin).toBe(true);
});

// Columns are the passengers known before, those told now and the tags expected for Ann-Marie and
// Ben. In the first row Ben's new bag displaces Ann-Marie's known one, because news about one
// passenger counts for the whole flight.
test.each<[string, BookingPax[] | undefined, BookingPax[], string[][]]>([
  ["new ones replace those of everybody", withAnnsBag, withBensBag, [[], ["1"]]],
  ["no new ones replace none", withAnnsBag, couple, [["1"], []]],
  ["none were known", undefined, couple, [[], []]],
])("seats and bags of a flight: %s", (_rule, before, told, expected) => {
  const known = before && createBooking({ journeys, details: { paxes: before } }).bookingDetails;
  // keepKnownCheckIn writes into the booking it gets. The clone protects the shared lists, and
  // those from addOciData are frozen by Immer and would refuse the write.
  const { bookingDetails } = createBooking({
    journeys,
    details: { paxes: structuredClone(told) },
  });
  keepKnownCheckIn(bookingDetails, known);
  expect(getTags(bookingDetails.paxes)).toEqual(expected);
  // Seat and bag come together in this data, so there must be as many seats as tags.
  const seats = mergeSeats([], createBooking({ details: bookingDetails }), 0, 0);
  expect(seats).toHaveLength(expected.flat().length);
});

test("what is known goes with its flight, not with the place in the booking", () => {
  const known = createBooking({ journeys, details: { paxes: withAnnsBag } }).bookingDetails;
  // The known flight moves from the first place of its journey to the second, behind a feeder, so
  // its segment id changes from I0J0S0 to I0J0S1.
  const rebooked = [[2, 10]];
  const paxes = [createPassenger({ firstName: "Ann-Marie" }, rebooked)];
  const { bookingDetails } = createBooking({ journeys: rebooked, details: { paxes } });
  const [feeder] = getFlightSegments(bookingDetails);
  // Another flight number keeps the feeder from being taken for the known flight.
  Object.assign(feeder ?? {}, { flightNumber: "1126" });
  keepKnownCheckIn(bookingDetails, known);

  expect(getCheckedBagsByPassenger(bookingDetails.paxes)).toMatchObject([
    { checkedBagsBySegment: [{ segmentId: "I0J0S1", checkedBags: [{ bagTag: "1" }] }] },
  ]);
  const changed = createBooking({ details: bookingDetails });
  // No seat at the feeder's place and one at the second: the seat has moved along with its flight.
  expect([0, 1].map((place) => mergeSeats([], changed, 0, place).length)).toEqual([0, 1]);
});

test("cancelled passengers go, and the others say which documents are required", () => {
  const segmentRef = { segmentId: "I0J0S0" };
  const apisDetail = {
    isDocs: true,
    isDoca: true,
    apisItems: [
      { code: "DOCS" as const, isComplete: true },
      { code: "DOCA" as const, isComplete: false },
    ],
  };
  // Only the second segment has document details, so a requirement on a single segment must be
  // enough to set the flag.
  const journeyDetails = [{ segmentDetails: [{ segmentRef }, { segmentRef, apisDetail }] }];
  const paxes = [
    createPassenger({ state: "CANCELED" }),
    createPassenger({
      salutation: "INF",
      isDoco: true,
      itemDetails: [{ paxItemDetailType: "FlightJourneyPaxItemDetail", journeyDetails }],
    }),
  ];
  const { bookingDetails } = removeCancelledPax(createBooking({ details: { paxes } }));

  // isDoco was set on the passenger but no segment asks for it, so the flag comes out false: it is
  // derived anew, not copied.
  expect(getBookingPassengers(bookingDetails)).toMatchObject([
    { isDocs: true, isDocsComplete: true, isDoca: true, isDocaComplete: false, isDoco: false },
  ]);
  // With true as second argument the one passenger left, whose salutation is INF, is dropped as
  // well.
  expect(getBookingPassengers(bookingDetails, true)).toEqual([]);
  expect(getBookingPassengers(undefined)).toEqual([]);
});

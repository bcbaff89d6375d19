/*
 * Pins which part of a booking each field of its summary comes from, and when the time ranges open
 * and close. Bookings are built relative to the real clock, so the hours used keep some distance
 * from each limit.
 */
import { languageReady } from "@/i18n/i18n";
import { getFlightSegments } from "../records/getFlightJourneys";
import { createBooking } from "../testing/createBooking";
import { isPastBooking } from "./isPastBooking";
import { summariseBooking } from "./summariseBooking";

// The expected "Frankfurt" is a translated name, so the texts must be loaded first.
beforeAll(() => languageReady);

/**
 * The current leg is taken from a second booking, so its hours can differ from those of the
 * journeys summarised. Without currentHours no leg is passed.
 */
const summarise = (journeys: number[][], currentHours?: number) => {
  const { bookingDetails } = createBooking({ journeys });
  const leg = createBooking({ journeys: [[currentHours ?? 0]] }).bookingDetails.items[0]
    ?.flightJourneys?.[0]?.segments[0]?.legs[0];
  return summariseBooking(bookingDetails, currentHours === undefined ? undefined : leg);
};

test("tells the first journey's route and the next segment's flight", () => {
  const { bookingDetails } = createBooking({
    journeys: [[-100], [20]],
    details: { bookingState: "PENDING" },
  });
  const [outbound, inbound] = bookingDetails.items[0]?.flightJourneys ?? [];
  // A flight number of its own shows that the flight comes from the way back, while the outer
  // departure stays the outbound one.
  Object.assign(inbound?.segments[0] ?? {}, { flightNumber: "1505", _canCheckIn: true });

  expect(summariseBooking(bookingDetails)).toMatchObject({
    bookingRef: "71000001",
    alphaNumericRef: "ABCDEF",
    departure: outbound?.departure,
    flightNumber: "1505",
    _canCheckIn: true,
    pendingForRebooking: true,
    nextSegmentToFly: {
      departure: inbound?.departure,
      flightNumber: "1505",
      pendingForRebooking: false,
    },
  });
});

test("a late flight is the next one until it is expected to leave", () => {
  const { bookingDetails } = createBooking({ journeys: [[-100], [-1, 3]] });
  // The late segment was planned for an hour ago, its connection leaves in three hours.
  const [late, connection] = bookingDetails.items[0]?.flightJourneys?.[1]?.segments ?? [];
  const summariseWithDelay = (hours: number) => {
    const estimatedDepartureTime = new Date(Date.now() + hours * 3_600_000).toISOString();
    Object.assign(late?.legs[0] ?? {}, { estimatedDepartureTime });
    return summariseBooking(bookingDetails)?.nextSegmentToFly.departure;
  };
  // Expected in an hour, it is still ahead; expected half an hour ago, it gives way to the
  // connection. The departure told is the planned one in both cases.
  expect(summariseWithDelay(1)).toBe(late?.departure);
  expect(summariseWithDelay(-0.5)).toBe(connection?.departure);
});

test("a cancelled flight is the next one only when no other is left", () => {
  const { bookingDetails } = createBooking({ journeys: [[5, 9]] });
  const [first, second] = getFlightSegments(bookingDetails);
  const summariseWithout = (segment: typeof first) => {
    // The change stays in the booking, so the second call below finds both flights cancelled.
    Object.assign(segment?.legs[0] ?? {}, { isCancelled: true });
    return summariseBooking(bookingDetails)?.nextSegmentToFly;
  };
  expect(summariseWithout(first)).toMatchObject({
    departure: second?.departure,
    isCancelled: false,
  });
  // With none left to fly, the first one ahead is told, marked as cancelled.
  expect(summariseWithout(second)).toMatchObject({
    departure: first?.departure,
    isCancelled: true,
  });
});

test("repeats the first journey, without a flight, once everything has departed", () => {
  const { bookingDetails } = createBooking({ journeys: [[-100]] });
  const [journey] = bookingDetails.items[0]?.flightJourneys ?? [];
  // Empty texts bring out both fallbacks: the outer route gets the airport's name, the next
  // segment only its code.
  Object.assign(journey ?? {}, { originText: "", destinationText: "" });

  const summary = summariseBooking(bookingDetails);

  expect(summary).toMatchObject({ originText: "Frankfurt", carrier: "", flightNumber: "" });
  expect(summary?._canCheckIn).toBeUndefined();
  expect(summary?.nextSegmentToFly).toMatchObject({ originText: "FRA", destinationText: "PMI" });
});

test.each([
  [48.98, true],
  [49.02, false],
  [-5, true],
  [undefined, false],
])("a current leg in %s hours is within the range of the flight details: %s", (hours, isWithin) => {
  // Whole hours count: 48.98 is cut to 48 and is within, 49.02 to 49 and isn't. There is no lower
  // limit, so a leg that left five hours ago is within too.
  expect(summarise([[200]], hours)?.withinFlightDetailsRange).toBe(isWithin);
});

test("the first departure decides about passes and passenger information", () => {
  // 24.9 hours count as 24, which still opens the passes but is far below the 72 needed for
  // passenger information.
  expect(summarise([[24.9]])).toMatchObject({
    withinBoardingPassAvailable: true,
    withinApisCheckRange: false,
  });
  expect(summarise([[72.1]])).toMatchObject({
    withinBoardingPassAvailable: false,
    withinApisCheckRange: true,
  });
});

test("the booking number stands in for a reservation code that can't be used", () => {
  const { bookingDetails } = createBooking({ details: { _notRetrievable: true } });
  expect(summariseBooking(bookingDetails)?.alphaNumericRef).toBe("71000001");
  expect(summariseBooking(undefined)).toBeUndefined();
});

test("a booking is past after its last arrival, its summary after the first journey's", () => {
  const { bookingDetails } = createBooking({ journeys: [[-100], [20]] });
  expect(isPastBooking(bookingDetails)).toBe(false);
  // The summary's arrival is that of the journey of 100 hours ago, though the way back is still to
  // come.
  expect(isPastBooking(summariseBooking(bookingDetails))).toBe(true);
  expect(isPastBooking(undefined)).toBeUndefined();
});

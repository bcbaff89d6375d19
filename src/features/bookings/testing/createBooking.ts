/*
 * Builds booking records whose journeys are given as hours from now. Each number becomes a
 * segment, each inner list a journey, and the passenger's details point to the same segments by
 * ID. Departures move with the clock, whereas `flightDate` is a fixed text that doesn't follow
 * from them.
 */
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingJourney, BookingSegment } from "../records/BookingJourney";
import type { BookingPax } from "../records/BookingPax";
import type { BookingRetrieval } from "../records/BookingRetrieval";

const HOUR = 3_600_000;
const FLIGHT_HOURS = 2;

const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

/**
 * The one leg is a copy of the flight's fields, so changing the segment later leaves its leg as it
 * was.
 */
function createSegment(hours: number, segmentId: string): BookingSegment {
  const flight = {
    origin: "FRA",
    originText: "Frankfurt",
    destination: "PMI",
    destinationText: "Palma",
    departure: inHours(hours),
    arrival: inHours(hours + FLIGHT_HOURS),
    carrier: "QV",
    operatingCarrier: "QV",
    flightNumber: "1504",
  };
  return { ...flight, segmentId, legs: [{ ...flight }] };
}

/**
 * Takes its fields from the first segment and its arrival from the last: [10, 15] departs in 10
 * hours and arrives in 17. The list must not be empty, as there would be no first segment to take
 * apart.
 */
function createJourney(departures: number[], journeyIndex: number, reference: string) {
  const segments = departures.map((hours, index) =>
    createSegment(hours, `I0J${journeyIndex}S${index}`),
  );
  const { legs, segmentId, ...first } = segments[0] as BookingSegment;
  const arrival = segments.at(-1)?.arrival ?? first.arrival;
  return { ...first, arrival, bookingRefs: [{ reference }], segments } satisfies BookingJourney;
}

export function createPassenger(
  passenger: Partial<BookingPax>,
  journeys: number[][] = [[0]],
): BookingPax {
  // The IDs must follow the pattern in `createJourney`, or the passenger's details would match no
  // segment. Only the lengths of the lists count here, not the hours.
  const journeyDetails = journeys.map((segments, journeyIndex) => ({
    segmentDetails: segments.map((_, index) => ({
      segmentRef: { segmentId: `I0J${journeyIndex}S${index}` },
    })),
  }));
  return {
    paxId: "1",
    firstName: "Ann",
    lastName: "Sample",
    gender: "FEMALE",
    salutation: "MRS",
    state: "OK",
    itemDetails: [{ paxItemDetailType: "FlightJourneyPaxItemDetail", journeyDetails }],
    ...passenger,
  };
}

interface BookingPlan extends Partial<Pick<BookingRetrieval, "bookingRef" | "flightDate">> {
  alphaNumericRef?: string;
  /** Of the way back, when it has a code of its own. */
  returnRef?: string;
  /** For each journey, the hours from now to the departure of each segment. */
  journeys?: number[][];
  /**
   * Spread last, so a field given here replaces the built one as a whole; `items`, for example,
   * isn't merged.
   */
  details?: Partial<BookingDetails>;
}

/** A stored booking for tests; each flight takes two hours. */
export function createBooking({
  bookingRef = "71000001",
  alphaNumericRef = "ABCDEF",
  returnRef = alphaNumericRef,
  flightDate = "2025-01-01",
  journeys = [[100]],
  details,
}: BookingPlan = {}): BookingRetrieval & { bookingDetails: BookingDetails } {
  return {
    surname: "Sample",
    bookingRef,
    flightDate,
    bookingDetails: {
      reference: { reference: bookingRef, departure: flightDate, lastName: "Sample" },
      bookingState: "OK",
      isCancelled: false,
      items: [
        {
          itemType: "FlightJourneyItem",
          flightJourneys: journeys.map((departures, index) =>
            createJourney(departures, index, index === 0 ? alphaNumericRef : returnRef),
          ),
        },
      ],
      paxes: [createPassenger({}, journeys)],
      ...details,
    },
  };
}

import type { BookingLeg, BookingSegment } from "./BookingJourney";

type CheckInMarks = Pick<BookingSegment, "_canCheckIn" | "_checkedIn">;

export interface NextSegmentToFly extends CheckInMarks, Pick<BookingLeg, "estimatedDepartureTime"> {
  bookingRef: string;
  alphaNumericRef: string;
  departure: string;
  origin: string;
  originText: string;
  destination: string;
  destinationText: string;
  arrival: string;
  /** Only for the leg that the caller has named as the current one. */
  withinFlightDetailsRange: boolean;
  withinApisCheckRange: boolean;
  withinBoardingPassAvailable: boolean;
  pendingForRebooking: boolean;
  /** Empty once every segment has departed. */
  carrier: string;
  flightNumber: string;
  /** The flight alone in `nextSegmentToFly`, the whole booking in its summary. */
  isCancelled?: boolean;
}

/** A booking condensed for lists and headers; route and times are those of the first journey. */
export interface BookingSummary extends NextSegmentToFly {
  /** What check-in and passes are for: a cancelled flight only when no other is left. */
  nextSegmentToFly: NextSegmentToFly;
  /** What names the trip: the first flight ahead, cancelled or not. */
  routeAhead: Pick<NextSegmentToFly, "origin" | "originText" | "destination" | "destinationText">;
}

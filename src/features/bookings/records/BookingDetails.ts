import { isRecord } from "@/common/isRecord";
import type { BookingJourney } from "./BookingJourney";
import type { BookingPax, FlightJourneyPaxItemDetail } from "./BookingPax";

export const BookingState = {
  OK: "OK",
  REVISION_REQUIRED: "REVISION_REQUIRED",
  PENDING: "PENDING",
  SYNCHRONIZATION_PENDING: "SYNCHRONIZATION_PENDING",
} as const;
export type BookingState = (typeof BookingState)[keyof typeof BookingState];

/** Price lists are left out: they are kept as received, and nothing reads them. */
export interface FlightJourneyItem {
  itemType: "FlightJourneyItem";
  flightJourneys: BookingJourney[];
  /** One per passenger, with the free baggage. */
  paxDetails?: FlightJourneyPaxItemDetail[];
  tariff?: string;
}

/**
 * A booking as the booking service delivers it. Fields with a leading underscore are added by the
 * app; fields that nothing reads are stored as received and not listed.
 */
export interface BookingDetails {
  reference: {
    reference: string;
    departure: string;
    lastName: string;
    tourOperator?: string;
  };
  bookingState: BookingState;
  isCancelled: boolean;
  /** Signed token of the booking in compact form. Its payload is never verified here. */
  jws?: string;
  bookingDate?: string;
  items: FlightJourneyItem[];
  paxes: BookingPax[];
  _notRetrievable?: boolean;
}

const isListOf = (value: unknown, isEntry: (entry: unknown) => boolean): boolean =>
  Array.isArray(value) && value.every(isEntry);

/** Flight times are read both by the places of their characters and as a moment. */
const isFlightTime = (value: unknown): boolean =>
  typeof value === "string" &&
  /^\d{4}-\d\d-\d\dT\d\d:\d\d/.test(value) &&
  !Number.isNaN(Date.parse(value));

const isSegment = (value: unknown): boolean => isRecord(value) && isListOf(value.legs, isRecord);

const isJourney = (value: unknown): boolean =>
  isRecord(value) &&
  typeof value.origin === "string" &&
  typeof value.destination === "string" &&
  isFlightTime(value.departure) &&
  isFlightTime(value.arrival) &&
  isListOf(value.segments, isSegment);

/** Whether all is there that cards, keys and time rules can't do without. */
export function isBookingDetails(value: unknown): value is BookingDetails {
  if (!isRecord(value) || !isRecord(value.reference) || !Array.isArray(value.items)) return false;
  const [flights] = value.items;
  const journeys = isRecord(flights) ? flights.flightJourneys : undefined;
  return (
    typeof value.reference.reference === "string" &&
    value.reference.reference !== "" &&
    isListOf(value.paxes, isRecord) &&
    Array.isArray(journeys) &&
    journeys.length > 0 &&
    journeys.every(isJourney)
  );
}

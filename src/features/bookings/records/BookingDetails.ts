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

/** Looks no deeper than the screens need in order to draw everything else. */
export function isBookingDetails(value: unknown): value is BookingDetails {
  return isRecord(value) && Array.isArray(value.items) && Array.isArray(value.paxes);
}

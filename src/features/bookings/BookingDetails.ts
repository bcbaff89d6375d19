import type { BookingJourney } from "./BookingJourney";
import type { BookingPax } from "./BookingPax";

export type BookingState = "OK" | "REVISION_REQUIRED" | "PENDING" | "SYNCHRONIZATION_PENDING";

/** Price lists are left out: they are kept as received, and nothing reads them. */
export interface FlightJourneyItem {
  itemType: "FlightJourneyItem";
  flightJourneys: BookingJourney[];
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

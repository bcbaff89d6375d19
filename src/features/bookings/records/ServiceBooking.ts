import type { Salutation } from "./BookingPax";

export interface ServiceBookingFlight {
  origin: string;
  destination: string;
  departure: string;
  arrival: string;
  carrier: string;
  flightNumber: string;
}

export interface ServiceBookingPassenger {
  firstName: string;
  middleName: string;
  lastName: string;
  salutation: Extract<Salutation, "MR" | "MRS" | "CHD" | "INF">;
  title: string;
  gender: "MALE" | "FEMALE";
}

/** A tour operator's booking, as the passenger describes it. */
export interface ServiceBooking {
  language: string;
  bookingReference: string;
  tourOperator: string;
  /** Outbound, then inbound when there is one. */
  flights: ServiceBookingFlight[];
  pax: ServiceBookingPassenger[];
  /** For the stored record only: neither is sent. */
  departure: string;
  lastName: string;
}

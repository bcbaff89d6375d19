import { type Fitting, filledText, recordOf } from "@/common/schemas";
import { entriesOf } from "@/services/entriesOf";
import { flightTime } from "./BookingJourney";
import type { Salutation } from "./BookingPax";

/** All of it is sent with the booking. */
const readFlight = recordOf({
  origin: filledText,
  destination: filledText,
  departure: flightTime,
  arrival: flightTime,
  carrier: filledText,
  flightNumber: filledText,
});
export type ServiceBookingFlight = Fitting<typeof readFlight>;

export const readServiceBookingFlights = entriesOf("getFlights", readFlight);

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

import type { PassData } from "../../src/features/boarding-passes/BoardingPassStorePassenger";
import type { BookingDetails } from "../../src/features/bookings/records/BookingDetails";
import type { ExtraCode } from "./extras";
import type { RequirementName, TravelData } from "./travelData";

/** What the check-in system prints on a passenger's passes beside the flight. */
export type PassMarks = Pick<
  PassData,
  | "standbyPriorityCode"
  | "lounge"
  | "loungeName"
  | "prio"
  | "tsaPreFlag"
  | "ligh"
  | "cahb"
  | "ligc"
  | "cshb"
>;

export interface Passenger {
  firstName: string;
  middleName?: string;
  lastName: string;
  dateOfBirth?: string;
  /** CHD is a child, INF an infant on an adult's lap. */
  salutation: "MR" | "MRS" | "CHD" | "INF";
  gender: "MALE" | "FEMALE";
  /** What the countries of the trip ask of this passenger. */
  requirements?: RequirementName[];
  /** What the passenger has told for the check-in so far. */
  travelData?: TravelData;
  /** The advance passenger information has arrived. */
  apisCompleted?: boolean;
  passMarks?: PassMarks;
  /** Why no check-in but the one at the airport takes this passenger. */
  denialCause?: string;
}

/** Between two legs of a flight that keeps its number. */
export interface Stop {
  airport: string;
  arrival: string;
  departure: string;
}

/** One flight between two airports. Times are the airport's own, with its offset: 2025-07-01T13:20:00+02:00. */
export interface Flight {
  carrier: string;
  flightNumber: string;
  operatingCarrier: string;
  operatingFlightNumber: string;
  /** The booking's code at the partner airline that flies. */
  partnerRecordLocator?: string;
  origin: string;
  destination: string;
  departure: string;
  arrival: string;
  aircraft: string;
  stop?: Stop;
  /** Minutes by which it leaves and lands later than planned, or earlier when negative. */
  delay?: number;
  /** It doesn't fly, while the booking stays as it is. */
  isCancelled?: boolean;
  cabin: "ECONOMY" | "PREMIUM" | "BUSINESS";
  /** When they aren't the same: the gate on the passes and the one known since. Empty means none yet. */
  gates?: { printed: string; latest: string };
  /** Places, in the trip's list, of the passengers who are checked in. */
  checkedIn: number[];
  /** Seats that passengers have chosen, by their places in the trip's list. */
  seats: Record<number, string>;
  /** What was booked on top of what the fare holds; the same code twice is two of them. */
  extras: { place: number; code: ExtraCode }[];
}

/** What sets a trip apart from one that the booking service simply finds. */
export type TripPeculiarity =
  /** The booking service finds it once; from then on it reports it as cancelled. */
  | "cancelledAfterFirstLoad"
  /** The booking service knows it only after a service booking was made for it. */
  | "onlyAsServiceBooking";

/** One booking, as all services tell of it. */
export interface Trip {
  name: string;
  about: string;
  /** The booking number, by which the booking service keeps the trip. */
  bookingCode: string;
  /** The airline's reservation code, by which check-in and boarding passes know the trip. */
  recordLocator: string;
  tourOperator?: string;
  peculiarity?: TripPeculiarity;
  /** On the booking pages, so its flights are the timetable's. */
  isBought?: boolean;
  isCancelled?: boolean;
  /** Absent for a booking that is complete. */
  bookingState?: BookingDetails["bookingState"];
  /** The app's own check-in isn't offered, only the one on the website. */
  hasOnlyWebCheckIn?: boolean;
  /** Checked in, people still get their boarding passes at the airport only. */
  hasNoPasses?: boolean;
  /** Check-in has closed, while the booking still offers it. */
  isCheckInClosed?: boolean;
  /** The check-in service tells a flight with a stop leg by leg, not as one. */
  isToldLegByLeg?: boolean;
  /** Places, in the list below, of those whom the last check-in refused; absent before the first. */
  refused?: number[];
  passengers: Passenger[];
  /** Outbound, then inbound when there is one; each is a list of connecting flights. */
  journeys: Flight[][];
}

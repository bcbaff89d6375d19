import type { CheckedBag } from "./BookingPax";

export interface OciStatusLeg {
  /** Origin, destination, carrier, flight number and day "yyyyMMdd" without separators. */
  id: string;
  checkinAllowed: boolean;
  checkedIn: boolean;
  paxLegDetail: { seatCode: string; checkedBags: CheckedBag[] };
}

export interface OciStatusPassenger {
  firstName: string;
  lastName: string;
  legs: OciStatusLeg[];
}

export interface OciStatusSegment {
  origin: string;
  destination: string;
  /** Day on which the journey departs. */
  date: string;
  checkinApplicable: boolean;
}

/** What the online check-in service knows of a booking. */
export interface OciCheckInStatus {
  passengers?: OciStatusPassenger[];
  segments?: OciStatusSegment[];
}

export interface OciStatusAnswer {
  messages?: { severity: string; messageCode: string }[];
  data?: OciCheckInStatus;
}

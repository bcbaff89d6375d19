import type { DOTOperationalState } from "./DOTOperationalState";

interface FlightSection {
  origin: string;
  originText: string;
  destination: string;
  destinationText: string;
  /** Date-time with the airport's own offset: its text is the wall clock there. */
  departure: string;
  arrival: string;
  carrier: string;
}

interface Flight extends FlightSection {
  operatingCarrier: string;
  flightNumber: string;
  aircraft?: string;
  /** Minutes. */
  flightDuration?: number;
  /** Minutes. */
  timeShift?: number;
}

interface CheckInMarks {
  _canCheckIn?: boolean;
  _checkedIn?: boolean;
}

export interface BookingLeg extends Flight, CheckInMarks {
  operatingFlightNumber?: string;
  isCancelled?: boolean;
  operationalState?: DOTOperationalState;
  legDOTStatus?: { gate?: string; gateInfo?: string };
  estimatedDepartureTime?: string;
  estimatedArrivalTime?: string;
}

export interface BookingSegment extends Flight, CheckInMarks {
  /** Place of the segment in the booking: item, journey and segment index, as "I0J1S0". */
  segmentId: string;
  departureTerminal?: string | null;
  compartmentProductText?: string;
  legs: BookingLeg[];
}

export interface BookingJourney extends FlightSection {
  compartment?: string;
  haulClass?: string;
  flightType?: string;
  bookingRefs: { reference: string; tourOperator?: string }[];
  segments: BookingSegment[];
}

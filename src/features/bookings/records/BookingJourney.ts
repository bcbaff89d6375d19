import {
  amount,
  type Fitting,
  filledListOf,
  filledText,
  flag,
  placesOf,
  recordOf,
  type Schema,
  text,
} from "@/common/schemas";

/**
 * Date-time with the airport's own offset: its text is the wall clock there. It is read both by the
 * places of its characters and as a moment.
 */
export const flightTime: Schema<string> = (value) =>
  typeof value === "string" &&
  /^\d{4}-\d\d-\d\dT\d\d:\d\d/.test(value) &&
  !Number.isNaN(Date.parse(value))
    ? value
    : undefined;

/** What no card, key or time rule can do without. */
const route = {
  origin: filledText,
  destination: filledText,
  departure: flightTime,
  arrival: flightTime,
};

const routeTexts = { originText: text, destinationText: text, carrier: text };

const flight = {
  ...routeTexts,
  operatingCarrier: text,
  flightNumber: text,
  aircraft: text,
  /** Minutes. */
  flightDuration: amount,
  /** Minutes. */
  timeShift: amount,
  _canCheckIn: flag,
  _checkedIn: flag,
};

const readLeg = recordOf(route, {
  ...flight,
  operatingFlightNumber: text,
  isCancelled: flag,
  /** A `DOTOperationalState`, or one that this version doesn't know. */
  operationalState: text,
  legDOTStatus: recordOf({}, { gate: text, gateInfo: text }),
  estimatedDepartureTime: flightTime,
  estimatedArrivalTime: flightTime,
  /** When it is older than the rest of the booking. */
  _receivedAt: text,
});
export type BookingLeg = Fitting<typeof readLeg>;

const readSegment = recordOf(
  { ...route, legs: filledListOf(readLeg) },
  {
    ...flight,
    /** Place of the segment in the booking: item, journey and segment index, as "I0J1S0". */
    segmentId: text,
    departureTerminal: text,
    compartmentProductText: text,
  },
);
export type BookingSegment = Fitting<typeof readSegment>;

export const readJourney = recordOf(
  { ...route, segments: filledListOf(readSegment) },
  {
    ...routeTexts,
    compartment: text,
    haulClass: text,
    flightType: text,
    /** The booking's first code is the one that other services are asked with. */
    bookingRefs: placesOf(recordOf({}, { reference: filledText, tourOperator: text })),
  },
);
export type BookingJourney = Fitting<typeof readJourney>;

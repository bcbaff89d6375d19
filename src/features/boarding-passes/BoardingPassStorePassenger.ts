import { type Fitting, mark, recordOf, text } from "@/common/schemas";

export const LoungeAccess = {
  Allowed: "loungeaccess_allowed",
  NotAllowed: "loungeaccess_notallowed",
} as const;

export type LoungeAccess = (typeof LoungeAccess)[keyof typeof LoungeAccess];

export const CompartmentText = {
  PREMIUM_ECONOMY: "PREMIUM ECONOMY",
  ECONOMY: "ECONOMY",
  BUSINESS: "BUSINESS",
} as const;

export type CompartmentText = (typeof CompartmentText)[keyof typeof CompartmentText];

/** One pass of one passenger on one flight, stored as delivered; fields nothing reads are not listed. */
export const readPassData = recordOf(
  {},
  {
    /** Carrier and flight number without a separator. */
    flight: text,
    eTicket: text,
    originAirportCode: text,
    destinationAirportCode: text,
    /** "ddMMM yyyy" with an English month in capitals, wall clock at the airport. */
    departureDate: text,
    departureTime: text,
    arrivalDate: text,
    arrivalTime: text,
    boardingTime: text,
    boardingZone: text,
    gate: text,
    seat: text,
    standbyPriorityCode: text,
    terminalDeparture: text,
    terminalArrival: text,
    /** A `CompartmentText`. */
    compartment: text,
    /** A `LoungeAccess`. */
    lounge: text,
    loungeName: text,
    ovhb: text,
    adcOk: mark,
    prio: mark,
    tsaPreFlag: text,
    ligh: mark,
    cahb: mark,
    ligc: mark,
    cshb: mark,
    seqNumber: text,
    operatedAirlineCode: text,
    operatedBy: text,
    pkPass: text,
    barCodeStream: text,
  },
);
export type PassData = Fitting<typeof readPassData>;

/** One stored boarding pass. */
export const readBoardingPassStorePassenger = recordOf(
  { id: text, firstName: text, lastName: text, pass: readPassData },
  {
    bookingReference: text,
    /** The gate that the services have named last. */
    knownGate: text,
    /** The printed gate, once another one was known: it doesn't hold any more. */
    outdatedGate: text,
  },
);
export type BoardingPassStorePassenger = Fitting<typeof readBoardingPassStorePassenger>;

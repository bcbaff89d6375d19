/*
 * Describes the passengers of a booking as nested readers: a passenger holds item details, a
 * flight item holds journeys, and these hold one detail for each segment. Each reader names the
 * fields that a record can't do without first and those that may be missing second. The types are
 * derived from the readers, so a field added to a reader appears in its type too.
 */
import { amount, type Fitting, flag, placesOf, recordOf, text } from "@/common/schemas";

/** Of a passenger. */
export const State = {
  OK: "OK",
  CANCELED: "CANCELED",
  PENDING: "PENDING",
  UNKNOWN: "UNKNOWN",
  UNSUPPORTED: "UNSUPPORTED",
  FAILED: "FAILED",
} as const;
/**
 * `readPax` reads the state as plain text, so a value outside this list can still arrive; handle
 * the unexpected one wherever states are compared.
 */
export type State = (typeof State)[keyof typeof State];

export const Salutation = {
  Mr: "MR",
  Mrs: "MRS",
  Miss: "MISS",
  Ms: "MS",
  Chd: "CHD",
  Inf: "INF",
} as const;
export type Salutation = (typeof Salutation)[keyof typeof Salutation];

export interface Seat {
  passengerName: string;
  seat: string;
}

export const readCheckedBag = recordOf({}, { bagTag: text });
export type CheckedBag = Fitting<typeof readCheckedBag>;

/**
 * Shared by hold baggage and carry-on, so a field added here appears in both allowances.
 */
const readBaggageAllowance = recordOf(
  {},
  {
    concept: text,
    /** Kilograms. */
    maxWeight: amount,
    maxPieces: amount,
    carrierInfoSupplied: flag,
  },
);
export type BaggageAllowance = Fitting<typeof readBaggageAllowance>;

const readSegmentRef = recordOf({}, { segmentId: text });

/**
 * Everything may be missing except inside `_seat`, which needs both the name and the seat to be a
 * seat at all.
 */
const readPaxSegmentDetail = recordOf(
  {},
  {
    segmentRef: readSegmentRef,
    state: text,
    freeBaggageAllowance: recordOf(
      {},
      { freeBaggage: readBaggageAllowance, freeCarryOn: readBaggageAllowance },
    ),
    apisDetail: recordOf(
      {},
      {
        isDocs: flag,
        isDoca: flag,
        isDoco: flag,
        isDocn: flag,
        apisItems: placesOf(recordOf({}, { code: text, isComplete: flag })),
      },
    ),
    _seat: recordOf({ passengerName: text, seat: text }),
    _checkedBags: placesOf(readCheckedBag),
  },
);
export type PaxSegmentDetail = Fitting<typeof readPaxSegmentDetail>;

/** Tells which fields an item detail has; others are stored as received, and nothing reads them. */
export const PaxItemDetailType = {
  FlightJourney: "FlightJourneyPaxItemDetail",
  SeatReservation: "Asr2PaxSegmentDetail",
  SpecialService: "Ssr2PaxSegmentDetail",
  Insurance: "InsurancePaxItemDetail",
} as const;

/**
 * One reader serves every kind of item, which is why no field is required. Check
 * `paxItemDetailType` before relying on the others, as `getContactDetail` does before it reads
 * `ssrCode` and `textAttributes`.
 */
export const readPaxItemDetail = recordOf(
  {},
  {
    paxItemDetailType: text,
    /** Journeys and segments stand in the order of the booking: they are addressed by position. */
    journeyDetails: placesOf(recordOf({}, { segmentDetails: placesOf(readPaxSegmentDetail) })),
    segmentRef: readSegmentRef,
    seat: text,
    ssrCode: text,
    ssrText: text,
    /** "XBAG", "BLOG", "MEAL", "EXTR", "PETS", "RAIL" or "SPSV". */
    clusterCode: text,
    textAttributes: text,
    xbag: recordOf({}, { maxWeight: amount, maxPieces: amount }),
    priceComponents: recordOf({}, { code: text }),
  },
);
export type PaxItemDetail = Fitting<typeof readPaxItemDetail>;

/**
 * The eight document flags at the end are worked out anew from the item details by
 * `getBookingPassengers`, which overwrites whatever was read here.
 */
export const readPax = recordOf(
  {},
  {
    paxId: text,
    firstName: text,
    middleName: text,
    lastName: text,
    title: text,
    dateOfBirth: text,
    /** "MALE" or "FEMALE". */
    gender: text,
    /** A `Salutation`. */
    salutation: text,
    /** A `State`. */
    state: text,
    apisCompleted: flag,
    itemDetails: placesOf(readPaxItemDetail),
    isDoca: flag,
    isDoco: flag,
    isDocs: flag,
    isDocn: flag,
    isDocaComplete: flag,
    isDocoComplete: flag,
    isDocsComplete: flag,
    isDocnComplete: flag,
  },
);
export type BookingPax = Fitting<typeof readPax>;

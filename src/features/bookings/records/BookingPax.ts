/** Of a passenger. */
export const State = {
  OK: "OK",
  CANCELED: "CANCELED",
  PENDING: "PENDING",
  UNKNOWN: "UNKNOWN",
  UNSUPPORTED: "UNSUPPORTED",
  FAILED: "FAILED",
} as const;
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

interface SegmentRef {
  segmentId: string;
}

export interface BaggageAllowance {
  concept?: string;
  /** Kilograms. */
  maxWeight?: number;
  maxPieces?: number;
  carrierInfoSupplied?: boolean;
}

interface ApisDetail {
  isDocs?: boolean;
  isDoca?: boolean;
  isDoco?: boolean;
  isDocn?: boolean;
  apisItems?: { code: "DOCS" | "DOCA" | "DOCO" | "DOCN"; isComplete: boolean }[];
}

export interface Seat {
  passengerName: string;
  seat: string;
}

export interface CheckedBag {
  bagTag: string;
}

export interface PaxSegmentDetail {
  segmentRef: SegmentRef;
  state?: string;
  freeBaggageAllowance?: { freeBaggage?: BaggageAllowance; freeCarryOn?: BaggageAllowance };
  apisDetail?: ApisDetail;
  _seat?: Seat;
  _checkedBags?: CheckedBag[];
}

/** Journeys and segments stand in the order of the booking: they are addressed by position. */
export interface FlightJourneyPaxItemDetail {
  paxItemDetailType: "FlightJourneyPaxItemDetail";
  journeyDetails: { segmentDetails: PaxSegmentDetail[] }[];
}

export interface Asr2PaxSegmentDetail {
  paxItemDetailType: "Asr2PaxSegmentDetail";
  segmentRef: SegmentRef;
  seat: string;
}

export interface Ssr2PaxSegmentDetail {
  paxItemDetailType: "Ssr2PaxSegmentDetail";
  segmentRef: SegmentRef;
  ssrCode: string;
  ssrText?: string;
  clusterCode?: "XBAG" | "BLOG" | "MEAL" | "EXTR" | "PETS" | "RAIL" | "SPSV";
  textAttributes?: string;
  xbag?: { maxWeight?: number; maxPieces?: number };
}

export interface InsurancePaxItemDetail {
  paxItemDetailType: "InsurancePaxItemDetail";
  segmentRef?: SegmentRef;
  priceComponents?: { code?: string };
}

export type PaxItemDetail =
  FlightJourneyPaxItemDetail | Asr2PaxSegmentDetail | Ssr2PaxSegmentDetail | InsurancePaxItemDetail;

export interface BookingPax {
  paxId: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  title?: string;
  dateOfBirth?: string;
  gender: "MALE" | "FEMALE";
  salutation: Salutation;
  state: State;
  apisCompleted?: boolean;
  itemDetails: PaxItemDetail[];
  isDoca?: boolean;
  isDoco?: boolean;
  isDocs?: boolean;
  isDocn?: boolean;
  isDocaComplete?: boolean;
  isDocoComplete?: boolean;
  isDocsComplete?: boolean;
  isDocnComplete?: boolean;
}

import { isRecord } from "@/common/isRecord";

/** Counts as set when present and neither false, zero nor empty. */
type Flag = boolean | number | string | null;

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
export interface PassData {
  /** Carrier and flight number without a separator. */
  flight: string;
  eTicket?: string | null;
  originAirportCode: string;
  destinationAirportCode: string;
  /** "ddMMM yyyy" with an English month in capitals, wall clock at the airport. */
  departureDate: string;
  departureTime?: string;
  arrivalDate: string;
  arrivalTime: string;
  boardingTime?: string;
  boardingZone?: string;
  gate?: string | null;
  seat?: string;
  standbyPriorityCode?: string | null;
  terminalDeparture?: string | null;
  terminalArrival?: string | null;
  compartment?: CompartmentText;
  lounge?: LoungeAccess;
  loungeName?: string;
  ovhb?: string;
  adcOk?: Flag;
  prio?: Flag;
  tsaPreFlag?: string;
  ligh?: Flag;
  cahb?: Flag;
  ligc?: Flag;
  cshb?: Flag;
  seqNumber?: string;
  operatedAirlineCode?: string | null;
  operatedBy?: string | null;
  pkPass?: string;
  barCodeStream?: string;
}

/** One stored boarding pass. */
export interface BoardingPassStorePassenger {
  id: string;
  firstName: string;
  lastName: string;
  bookingReference: string;
  pass: PassData;
}

export function isBoardingPassStorePassenger(value: unknown): value is BoardingPassStorePassenger {
  return (
    isRecord(value) &&
    [value.id, value.firstName, value.lastName].every((field) => typeof field === "string") &&
    isRecord(value.pass)
  );
}

import { isRecord } from "@/common/isRecord";

/** Counts as set when present and neither false, zero nor empty. */
type Flag = boolean | number | string | null;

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
  compartment?: "ECONOMY" | "PREMIUM ECONOMY" | "BUSINESS";
  lounge?: "loungeaccess_allowed" | "loungeaccess_notallowed";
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

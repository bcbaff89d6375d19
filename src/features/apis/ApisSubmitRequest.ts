import type { FirstNightAddress } from "./FirstNightAddress";

/** One passenger's entry; `paxRef` is its key. The forms add what is optional here. */
export interface ApisInformation {
  /** Position in the booking's passenger list. */
  paxRef: { paxIndex: number };
  dateOfBirth?: string;
  firstName: string;
  lastName: string;
  gender: "MALE" | "FEMALE";
  travelDocumentType: "PASSPORT" | "IDENTITY_CARD";
  nationality?: string;
  residenceCountry?: string;
  redressNumber?: string;
  travelDocumentIssueCountry?: string;
  travelDocumentNumber?: string;
  travelDocumentExpirationDate?: string;
  firstNightAddress?: FirstNightAddress;
}

/** Advance passenger information of one booking, as it is filled in. */
export interface ApisSubmitRequest {
  bookingReference: { reference: string };
  departureDate: string;
  informations: ApisInformation[];
}

import { addSpacesBetween } from "@/common/texts";
import type { BookingPax } from "@/features/bookings";
import type { FirstNightAddress } from "./FirstNightAddress";

export const ApisGender = { male: "MALE", female: "FEMALE" } as const;
export type ApisGender = (typeof ApisGender)[keyof typeof ApisGender];

export const ApisTravelDocumentType = {
  passport: "PASSPORT",
  identityCard: "IDENTITY_CARD",
} as const;
export type ApisTravelDocumentType =
  (typeof ApisTravelDocumentType)[keyof typeof ApisTravelDocumentType];

/** One passenger's entry; `paxRef` is its key. The forms add what is optional here. */
export interface ApisInformation {
  /** Position in the booking's passenger list. */
  paxRef: { paxIndex: number };
  dateOfBirth?: string;
  firstName: string;
  lastName: string;
  gender?: ApisGender;
  travelDocumentType: ApisTravelDocumentType;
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

interface PassengerData {
  pax: readonly BookingPax[];
  bookingRef: string;
  deptDate: string;
}

/** An entry for everybody on the booking, with what the booking knows. */
export const transformPassengerToApisDataBase = ({
  pax,
  bookingRef,
  deptDate,
}: PassengerData): ApisSubmitRequest => ({
  bookingReference: { reference: bookingRef },
  departureDate: deptDate,
  informations: pax.map(
    ({ dateOfBirth, firstName, middleName, lastName, gender }, paxIndex): ApisInformation => ({
      paxRef: { paxIndex },
      dateOfBirth: dateOfBirth ?? undefined,
      firstName: addSpacesBetween([firstName, middleName]),
      lastName: lastName ?? "",
      gender: Object.values(ApisGender).find((known) => known === gender),
      travelDocumentType: ApisTravelDocumentType.passport,
    }),
  ),
});

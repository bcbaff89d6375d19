/*
 * Turns what the camera read into a passenger that can be saved. Dates become text first, then the
 * needed values are checked, and last the passport takes its place among the documents. Nothing is
 * changed in place, so a screen may call this on each render.
 */
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { ScannedDate, ScannedPassport } from "@/services/platform/passportCamera";
import { replacePassport } from "./passportRules";

/**
 * Turns 2 into "02" and leaves 11 as it is, so that February 3rd, 1990 becomes "1990-02-03".
 */
const toTwoDigits = (part: number) => String(part).padStart(2, "0");

/** "yyyy-MM-dd"; empty for a date of which the passport doesn't say all. */
export const formatScannedDate = ({ day, month, year }: ScannedDate): string =>
  day && month && year ? [year, toTwoDigits(month), toTwoDigits(day)].join("-") : "";

/** The passenger with the scanned passport; undefined when it doesn't say all that is needed. */
export const applyScannedPassport = (
  passenger: DeliveryPax | undefined,
  scan: ScannedPassport,
): DeliveryPax | undefined => {
  const { firstName, lastName, documentNumber, issuingCountryIso: issuingCountryCode } = scan;
  const dateOfBirth = formatScannedDate(scan.dateOfBirth);
  const expiryDate = formatScannedDate(scan.dateOfExpiry);
  // A stored nationality wins over the scanned one: with DEU on file and NLD in the passport, DEU
  // stays. An empty stored value counts as none.
  const nationality = passenger?.nationality || scan.nationality;
  const needed = [firstName, lastName, documentNumber, issuingCountryCode];
  if (!passenger || ![...needed, dateOfBirth, expiryDate, nationality].every(Boolean)) {
    return undefined;
  }
  // The passport entry is built anew, so an ID or middle name of the replaced one is not carried
  // over. All given names stay together in firstName, as in "ANN MARY".
  return {
    ...passenger,
    nationality,
    gender: scan.sex,
    dateOfBirth,
    regulatoryDocuments: replacePassport(passenger, {
      documentType: DocumentType.PASSPORT,
      firstName,
      lastName,
      documentNumber,
      issuingCountryCode,
      expiryDate,
      scanned: true,
    }),
  };
};

/*
 * Translates between a stored passenger and the typed form, in both directions. Gender, date of
 * birth and nationality belong to the passenger, the other values to the passport document. The
 * form has one field for all given names where the document has two, so they are joined for
 * reading and split again for writing.
 */
import { splitGivenNames } from "@/common/splitGivenNames";
import { addSpacesBetween, removeExtraSpaces } from "@/common/texts";
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { findDocumentByType } from "../documentRules";
import type { TravelDocumentForm } from "./createTravelDocumentForm";
import { replacePassport } from "./passportRules";

/** Names every field, so that the compiler asks for one that the form gets later. */
type StoredPassport = {
  /**
   * Required makes each key mandatory, while its value may still be undefined: "gender: undefined"
   * compiles, leaving gender out doesn't.
   */
  [Name in keyof Required<TravelDocumentForm>]: TravelDocumentForm[Name] | undefined;
};

/** What the form begins with. Names come from the passport only, not from the booking. */
export const getStoredPassport = (passenger: DeliveryPax | undefined): StoredPassport => {
  // Without a passenger or a passport the form still gets its start values: last name and document
  // number are then empty text, the country and expiry date undefined.
  const passport = passenger && findDocumentByType(passenger, DocumentType.PASSPORT);
  return {
    givenNames: addSpacesBetween([passport?.firstName, passport?.middleName]),
    lastName: passport?.lastName ?? "",
    gender: passenger?.gender,
    dateOfBirth: passenger?.dateOfBirth,
    nationality: passenger?.nationality,
    documentNumber: passport?.documentNumber ?? "",
    issuingCountryCode: passport?.issuingCountryCode,
    expiryDate: passport?.expiryDate,
  };
};

/** The passenger with the typed passport. */
export const applyTypedPassport = (
  passenger: DeliveryPax,
  form: TravelDocumentForm,
): DeliveryPax => {
  const { gender, dateOfBirth, nationality, lastName, documentNumber } = form;
  const { issuingCountryCode, expiryDate } = form;
  // Extra spaces go first, so that "Ann Mary Lou " splits into "Ann" and "Mary Lou".
  const { firstName, middleNames } = splitGivenNames(removeExtraSpaces(form.givenNames));
  // The passport is a new entry: without middle names it has no middleName key at all, and a
  // stored ID isn't kept. With scanned set to false, the form lets it be edited from then on.
  return {
    ...passenger,
    gender,
    dateOfBirth,
    nationality,
    regulatoryDocuments: replacePassport(passenger, {
      documentType: DocumentType.PASSPORT,
      firstName,
      ...(middleNames && { middleName: middleNames }),
      lastName,
      documentNumber,
      issuingCountryCode,
      expiryDate,
      dateOfBirth,
      scanned: false,
    }),
  };
};

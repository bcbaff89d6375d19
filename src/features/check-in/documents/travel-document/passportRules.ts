/*
 * Replaces or removes a passenger's first passport and tells whether the stored data is complete.
 * Visas and further passports keep their order. Nothing is changed in place: both writing
 * functions return a new array, which the caller puts into a copy of the passenger.
 */
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax, RegulatoryDocument } from "@/services/backend/delivery/paxRecords";
import { findDocumentByType } from "../documentRules";

const getPassportPlace = ({ regulatoryDocuments = [] }: DeliveryPax) =>
  regulatoryDocuments.findIndex(({ documentType }) => documentType === DocumentType.PASSPORT);

/** The passenger's documents with another first passport; a further one stays as it is. */
export const replacePassport = (
  passenger: DeliveryPax,
  passport: RegulatoryDocument,
): RegulatoryDocument[] => {
  const { regulatoryDocuments = [] } = passenger;
  const place = getPassportPlace(passenger);
  // Without a passport the place is -1 and the new one goes to the end. With [visa, old, second]
  // the place is 1 and the result is [visa, new, second].
  if (place < 0) return [...regulatoryDocuments, passport];
  return regulatoryDocuments.map((document, index) => (index === place ? passport : document));
};

export const removePassport = (passenger: DeliveryPax): RegulatoryDocument[] => {
  // A place of -1 equals no index, so without a passport the filter keeps every document.
  const place = getPassportPlace(passenger);
  return (passenger.regulatoryDocuments ?? []).filter((_, index) => index !== place);
};

/** Whether the passport says all that the check-in needs. Middle names may be missing. */
export const isTravelDocumentFilled = (passenger: DeliveryPax): boolean => {
  const passport = findDocumentByType(passenger, DocumentType.PASSPORT);
  return Boolean(
    passport?.firstName &&
      passport.lastName &&
      passport.documentNumber &&
      passport.issuingCountryCode &&
      passport.expiryDate &&
      passenger.gender &&
      passenger.dateOfBirth &&
      passenger.nationality,
  );
};

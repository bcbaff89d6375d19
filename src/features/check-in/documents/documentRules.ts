import {
  AcceptanceCriteriaSubtype,
  AcceptanceCriteriaType,
  DocumentType,
} from "@/services/backend/delivery/enumerations";
import type { DeliveryPax, RegulatoryDocument } from "@/services/backend/delivery/paxRecords";

/** What one can cross a border with. */
const travelDocumentTypes: readonly string[] = [DocumentType.PASSPORT, DocumentType.ID_CARD];
const travelDocumentCriteria: readonly string[] = [
  AcceptanceCriteriaSubtype.PASSPORT,
  AcceptanceCriteriaSubtype.ID_CARD,
];

export const findDocumentByType = ({ regulatoryDocuments }: DeliveryPax, type: DocumentType) =>
  regulatoryDocuments?.find(({ documentType }) => documentType === type);

export const isRedressNumber = ({ documentType }: RegulatoryDocument): boolean =>
  documentType === DocumentType.REDRESS_NUMBER;

export const isKnownTravelerNumber = ({ documentType }: RegulatoryDocument): boolean =>
  documentType === DocumentType.KNOWN_TRAVELLER;

export const getRedressNumber = (passenger: DeliveryPax): string | undefined =>
  findDocumentByType(passenger, DocumentType.REDRESS_NUMBER)?.documentNumber;

export const getKnownTravelerNumber = (passenger: DeliveryPax): string | undefined =>
  findDocumentByType(passenger, DocumentType.KNOWN_TRAVELLER)?.documentNumber;

const hasMandatoryCriterion = (
  { missingAcceptanceCriteria = [] }: DeliveryPax,
  type: AcceptanceCriteriaType,
  subtypes: readonly string[],
): boolean =>
  missingAcceptanceCriteria.some(
    ({ criteriaType, criteriaSubtype, mandatory }) =>
      mandatory && criteriaType === type && subtypes.includes(criteriaSubtype),
  );

export const hasMissingAcceptanceTravelDocument = (passenger: DeliveryPax): boolean =>
  hasMandatoryCriterion(passenger, AcceptanceCriteriaType.DOCUMENT, travelDocumentCriteria);

/** The address in the USA. */
export const hasMissingAcceptanceDestination = (passenger: DeliveryPax): boolean =>
  hasMandatoryCriterion(passenger, AcceptanceCriteriaType.ADDRESS, [
    AcceptanceCriteriaSubtype.DESTINATION,
  ]);

/** A document that the service has found fault with doesn't count. */
export const hasTravelDocument = ({ regulatoryDocuments = [] }: DeliveryPax): boolean =>
  regulatoryDocuments.some(
    ({ documentType = "", errorMessage }) =>
      !errorMessage && travelDocumentTypes.includes(documentType),
  );

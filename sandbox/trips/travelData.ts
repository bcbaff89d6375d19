/*
 * Pairs each requirement with a test of the passenger's data and lists those that fail. The names
 * kept on a passenger pick the entries, the tests run on what has been told, and the failing ones
 * are handed out in the order of the names, without their test. Nothing is remembered between
 * calls, so an answer fits the data of that moment.
 */
import { z } from "zod";
import type { DocumentType } from "../../src/services/backend/delivery/enumerations";
import {
  type MissingAcceptanceCriteria,
  updateDeliveryPax,
} from "../../src/services/backend/delivery/paxRecords";

/** What passengers tell about themselves for the check-in. A write replaces all of it. */
export const travelDataSchema = z.object(updateDeliveryPax.shape).omit({ id: true });
export type TravelData = z.input<typeof travelDataSchema>;

interface Requirement extends MissingAcceptanceCriteria {
  isMet: (data: TravelData) => boolean;
}

/**
 * One document of any of the given types is enough, so a known traveller number also meets the
 * redress number. Without a list of documents the test fails.
 */
const hasDocument =
  (...types: DocumentType[]) =>
  ({ regulatoryDocuments = [] }: TravelData) =>
    regulatoryDocuments.some(({ documentType }) => documentType && types.includes(documentType));

/** What a country can ask of a passenger. Only the mandatory ones keep anybody from flying. */
const requirements = {
  nationality: {
    criteriaType: "NATIONALITY",
    criteriaSubtype: "NO_SUBTYPE",
    mandatory: true,
    isMet: ({ nationality }) => !!nationality,
  },
  countryOfResidence: {
    criteriaType: "COUNTRYOFRESIDENCE",
    criteriaSubtype: "NO_SUBTYPE",
    mandatory: true,
    isMet: ({ countryOfResidence }) => !!countryOfResidence,
  },
  address: {
    criteriaType: "ADDRESS",
    criteriaSubtype: "DESTINATION",
    mandatory: true,
    // Only presence counts, not what the address holds: one with nothing but its objectType
    // passes.
    isMet: ({ regulatoryAddress }) => !!regulatoryAddress,
  },
  emergencyContact: {
    criteriaType: "EMERGENCYCONTACT",
    criteriaSubtype: "NO_SUBTYPE",
    mandatory: false,
    // A declined contact, { declined: true }, is an object as well and so meets this.
    isMet: ({ emergencyContact }) => !!emergencyContact,
  },
  redressNumber: {
    criteriaType: "DOCUMENT",
    criteriaSubtype: "REDRESS_NUMBER",
    mandatory: false,
    isMet: hasDocument("REDRESS_NUMBER", "KNOWN_TRAVELLER"),
  },
  passport: {
    criteriaType: "DOCUMENT",
    criteriaSubtype: "PASSPORT",
    mandatory: true,
    isMet: hasDocument("PASSPORT"),
  },
  visa: {
    criteriaType: "DOCUMENT",
    criteriaSubtype: "VISA",
    mandatory: false,
    isMet: hasDocument("VISA"),
  },
} satisfies Record<string, Requirement>;

export type RequirementName = keyof typeof requirements;

interface Traveller {
  requirements?: RequirementName[];
  travelData?: TravelData;
}

/** What a passenger still owes; data taken back is owed again. */
export const listMissingCriteria = ({
  requirements: names = [],
  travelData = {},
}: Traveller): MissingAcceptanceCriteria[] =>
  names
    .map((name): Requirement => requirements[name])
    .filter(({ isMet }) => !isMet(travelData))
    .map(({ isMet, ...criterion }) => criterion);

/*
 * Works out which check-in screen comes next by walking one ordered table of optional steps. Each
 * row pairs a screen with the criterion that calls for it and a test for data the passenger
 * already has. The search for the next step and the check for a single passenger both go through
 * isStepRequired, so they can't disagree about a step. When no later row applies, the way leads to
 * the dangerous goods. Whether the entry regulations follow those is a separate rule, decided by
 * the passengers' travel documents.
 */
import { StackScreen } from "@/navigation/routeNames";
import {
  AcceptanceCriteriaSubtype,
  AcceptanceCriteriaType,
  DocumentType,
} from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import {
  findDocumentByType,
  getKnownTravelerNumber,
  getRedressNumber,
  hasMissingAcceptanceTravelDocument,
  hasTravelDocument,
} from "../documents/documentRules";

const { ADDRESS, DOCUMENT, EMERGENCYCONTACT } = AcceptanceCriteriaType;
const { DESTINATION, NO_SUBTYPE, PASSPORT, REDRESS_NUMBER, VISA } = AcceptanceCriteriaSubtype;

interface ConditionalStep {
  screenKey: StackScreen;
  criteriaType: AcceptanceCriteriaType;
  criteriaSubtype: AcceptanceCriteriaSubtype;
  isDataPresent: (passenger: DeliveryPax) => boolean;
}

/** The steps that only some check-ins have, in the order of their visits. */
const conditionalOciSteps = [
  {
    screenKey: StackScreen.OCIRegulatoryAddress,
    criteriaType: ADDRESS,
    criteriaSubtype: DESTINATION,
    isDataPresent: ({ regulatoryAddress }) => Boolean(regulatoryAddress),
  },
  {
    screenKey: StackScreen.OCIEmergencyContact,
    criteriaType: EMERGENCYCONTACT,
    criteriaSubtype: NO_SUBTYPE,
    isDataPresent: ({ emergencyContact }) => Boolean(emergencyContact),
  },
  {
    screenKey: StackScreen.OCITsaPreCheck,
    criteriaType: DOCUMENT,
    criteriaSubtype: REDRESS_NUMBER,
    // Either number alone is enough to bring up the step.
    isDataPresent: (passenger) =>
      Boolean(getRedressNumber(passenger) || getKnownTravelerNumber(passenger)),
  },
  {
    screenKey: StackScreen.OCITravelDocument,
    criteriaType: DOCUMENT,
    criteriaSubtype: PASSPORT,
    isDataPresent: (passenger) => Boolean(findDocumentByType(passenger, DocumentType.PASSPORT)),
  },
  {
    screenKey: StackScreen.OCIAdditionalDocument,
    criteriaType: DOCUMENT,
    criteriaSubtype: VISA,
    // No stored data brings up this step: it appears only while the criterion DOCUMENT with VISA
    // is reported missing.
    isDataPresent: () => false,
  },
] as const satisfies ConditionalStep[];

/** Data that are there already bring up their step, too, so that they can be changed. */
const isStepRequired = (step: ConditionalStep, passenger: DeliveryPax) =>
  step.isDataPresent(passenger) ||
  (passenger.missingAcceptanceCriteria ?? []).some(
    ({ criteriaType, criteriaSubtype }) =>
      criteriaType === step.criteriaType && criteriaSubtype === step.criteriaSubtype,
  );

interface StepPosition {
  /** Left out after the personal data, which come before all conditional steps. */
  currentConditionalStepKey?: StackScreen;
  delivery: Delivery;
}

/** Passengers who aren't selected count, too. */
export const getNextOCIStep = ({ currentConditionalStepKey, delivery }: StepPosition) => {
  // Without a key findIndex gives -1, so the slice below starts at row 0. After
  // OCIEmergencyContact, row 1, it starts at row 2, OCITsaPreCheck. A key that isn't in the table
  // also starts from the first row.
  const current = conditionalOciSteps.findIndex(
    ({ screenKey }) => screenKey === currentConditionalStepKey,
  );
  // One passenger who needs the step is enough to show it.
  const next = conditionalOciSteps
    .slice(current + 1)
    .find((step) => delivery.pax.some((passenger) => isStepRequired(step, passenger)));
  return next?.screenKey ?? StackScreen.DangerousGoods;
};

export const isInfoRequiredForPax = (screenKey: StackScreen, passenger: DeliveryPax): boolean => {
  // Screens outside the table give false, whatever the passenger lacks.
  const step = conditionalOciSteps.find((candidate) => candidate.screenKey === screenKey);
  return step !== undefined && isStepRequired(step, passenger);
};

/** With travel documents the entry regulations need no confirmation of their own. */
export const shouldSkipEntryRegulations = (pax: readonly DeliveryPax[]): boolean =>
  pax.some(
    (passenger) => hasMissingAcceptanceTravelDocument(passenger) || hasTravelDocument(passenger),
  );

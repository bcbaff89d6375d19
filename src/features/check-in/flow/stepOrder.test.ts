/*
 * Checks which conditional steps a delivery leads through, which passengers a step concerns and
 * when the entry regulations are passed over. The small builders describe passengers by what they
 * miss or hold, and walk asks getNextOCIStep again and again, feeding each answer back in as the
 * current step.
 */
import type {
  DeliveryPax,
  MissingAcceptanceCriteria,
} from "@/services/backend/delivery/paxRecords";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { getNextOCIStep, isInfoRequiredForPax, shouldSkipEntryRegulations } from "./stepOrder";

/**
 * "ADDRESS/DESTINATION" becomes a mandatory criterion of type ADDRESS and subtype DESTINATION.
 */
const missing = (...criteria: string[]): Partial<DeliveryPax> => ({
  missingAcceptanceCriteria: criteria.map((criterion) => {
    const [criteriaType, criteriaSubtype] = criterion.split("/");
    return { criteriaType, criteriaSubtype, mandatory: true } as MissingAcceptanceCriteria;
  }),
});
/**
 * Without an error message the document counts as valid.
 */
const holding = (documentType: string, errorMessage?: string) =>
  ({
    regulatoryDocuments: [{ documentType, documentNumber: "1", errorMessage }],
  }) as Partial<DeliveryPax>;

/**
 * Ids are numbered from 1 by position, so passengers in one delivery never share one.
 */
const createPax = (passengers: Partial<DeliveryPax>[]) =>
  passengers.map((passenger, index) => createDeliveryPax(index + 1, passenger));

/** All steps from the personal data to the dangerous goods. */
const walk = (...passengers: Partial<DeliveryPax>[]) => {
  const delivery = createDelivery({ pax: createPax(passengers) });
  // The first call names no current step and so gives the one after the personal data.
  const steps = [getNextOCIStep({ delivery })];
  // Ends only at the dangerous goods, which each path has to reach.
  while (steps.at(-1) !== "online-check-in>dangerous-goods") {
    steps.push(getNextOCIStep({ delivery, currentConditionalStepKey: steps.at(-1) }));
  }
  // The final step is cut off, so a delivery that needs nothing gives an empty list.
  return steps.slice(0, -1).map((step) => step.replace("online-check-in>", ""));
};

// The criteria of the passenger who misses everything are listed in another order than the steps,
// which shows that the order of steps doesn't follow the data. A document of an unselected
// passenger still opens its step. For a known traveller number, holding one opens the step but
// missing one doesn't, and a visa that is already there opens nothing.
test.each<[string, Partial<DeliveryPax>[], string[]]>([
  ["nobody misses anything", [{}], []],
  [
    "one misses an address and another, who stays at home, has a passport",
    [missing("ADDRESS/DESTINATION"), { selected: false, ...holding("PASSPORT") }],
    ["regulatory-address", "travel-document"],
  ],
  [
    "somebody misses everything",
    [
      missing(
        "DOCUMENT/VISA",
        "DOCUMENT/PASSPORT",
        "DOCUMENT/REDRESS_NUMBER",
        "EMERGENCYCONTACT/NO_SUBTYPE",
        "ADDRESS/DESTINATION",
      ),
    ],
    [
      "regulatory-address",
      "emergency-contact",
      "tsa-precheck",
      "travel-document",
      "additional-document",
    ],
  ],
  [
    "an emergency contact was refused",
    [{ emergencyContact: { declined: true } }],
    ["emergency-contact"],
  ],
  ["a known traveller number is missing", [missing("DOCUMENT/KNOWN_TRAVELLER")], []],
  ["a known traveller number is there", [holding("KNOWN_TRAVELLER")], ["tsa-precheck"]],
  ["a visa is there", [holding("VISA")], []],
])("when %s", (_, passengers, steps) => {
  expect(walk(...passengers)).toEqual(steps);
});

// What one passenger misses opens only the matching step, and the personal data isn't a
// conditional step at all.
test("a step is for the passengers who need it", () => {
  const passenger = createDeliveryPax(1, missing("EMERGENCYCONTACT/NO_SUBTYPE"));
  expect(isInfoRequiredForPax("online-check-in>emergency-contact", passenger)).toBe(true);
  expect(isInfoRequiredForPax("online-check-in>travel-document", passenger)).toBe(false);
  expect(isInfoRequiredForPax("online-check-in>personal-data", passenger)).toBe(false);
});

// The first passenger has no documents in any row, so the second alone decides: one valid passport
// or an identity card to be shown is enough, while an error message on the passport takes that
// away.
test.each<[string, Partial<DeliveryPax>, boolean]>([
  ["no document", {}, false],
  ["a valid passport", holding("PASSPORT"), true],
  ["a passport with a fault", holding("PASSPORT", "expired"), false],
  ["a visa alone", holding("VISA"), false],
  ["an identity card to be shown", missing("DOCUMENT/ID_CARD"), true],
])(
  "entry regulations are confirmed by the documents of one of two: %s",
  (_, passenger, isSkipped) => {
    expect(shouldSkipEntryRegulations(createPax([{}, passenger]))).toBe(isSkipped);
  },
);

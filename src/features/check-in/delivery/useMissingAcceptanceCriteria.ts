/*
 * Turns what the passengers' records still lack into the texts that tell them what to have at
 * hand. Each criterion becomes a word or is dropped, repeated words are merged, and only then is
 * the rest translated. The hook wraps this for screens and keeps the result while the passengers
 * and the language stay the same.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import {
  AcceptanceCriteriaSubtype,
  AcceptanceCriteriaType,
} from "@/services/backend/delivery/enumerations";
import type {
  DeliveryPax,
  MissingAcceptanceCriteria,
} from "@/services/backend/delivery/paxRecords";

const { DOCUMENT, ADDRESS, EMERGENCYCONTACT } = AcceptanceCriteriaType;
const { PASSPORT, VISA, DESTINATION, RESIDENT_PERMIT, ALIEN_PERMIT, REDRESS_NUMBER } =
  AcceptanceCriteriaSubtype;

/**
 * These are optional under whatever criteria type they come.
 */
const OPTIONAL_SUBTYPES: readonly AcceptanceCriteriaSubtype[] = [
  RESIDENT_PERMIT,
  ALIEN_PERMIT,
  REDRESS_NUMBER,
];

/** The word that names the entry screen's text, for what a passenger should have at hand. */
function getEntryScreenWord({ criteriaType, criteriaSubtype }: MissingAcceptanceCriteria) {
  if (criteriaType === DOCUMENT && criteriaSubtype === PASSPORT) return "passport";
  if (criteriaType === DOCUMENT && criteriaSubtype === VISA) return "visa";
  if (criteriaType === ADDRESS && criteriaSubtype === DESTINATION) return "address";
  const isOptional =
    criteriaType === EMERGENCYCONTACT || OPTIONAL_SUBTYPES.includes(criteriaSubtype);
  // A criterion that fits nothing, such as a document of another subtype, gets no word and so no
  // text.
  return isOptional ? "optionalData" : undefined;
}

/** Each text once, in the order in which the passengers need it. */
export function collectMissingAcceptanceCriteria(
  pax: readonly DeliveryPax[],
  translate: (key: string) => string,
): string[] {
  // A passenger without a list counts as lacking nothing, and the empty array makes `flatMap` drop
  // criteria without a word.
  const words = pax
    .flatMap(({ missingAcceptanceCriteria = [] }) => missingAcceptanceCriteria)
    .flatMap((criterion) => getEntryScreenWord(criterion) ?? []);
  // A set keeps the order of first appearance: passport, visa, passport, redress number give
  // "passport", "visa", "optionalData".
  return [...new Set(words)].map((word) =>
    translate(`${OPTIMIZELY_NAMESPACE}:entryScreen:${word}`),
  );
}

export function useMissingAcceptanceCriteria(pax: readonly DeliveryPax[]) {
  const { t } = useTranslation([OPTIMIZELY_NAMESPACE, "oci"]);
  const missingAcceptanceCriteria = useMemo(
    () => collectMissingAcceptanceCriteria(pax, t),
    [pax, t],
  );
  // Optional data alone is enough to make the flag true.
  return {
    missingAcceptanceCriteria,
    hasNonSchengenRequirements: missingAcceptanceCriteria.length > 0,
  };
}

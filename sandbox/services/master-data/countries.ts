/*
 * Builds country records from the code table and the texts. The list is sorted by name under the
 * rules of the language asked for, and nameless countries come first.
 */
import type { Country } from "../../../src/services/backend/master-data/records";
import { findText, type TextLanguage } from "../../texts";
import isoCodes from "./isoCodes.json";

const threeLetterCodes: Record<string, string> = isoCodes;

/**
 * An id outside the table still gives a record, but without a three-letter code.
 */
export const describeCountry = (id: string, language: TextLanguage): Country => {
  const cmsKey = `countries/${id}`;
  return { id, isoCode3L: threeLetterCodes[id], name: findText(language, cmsKey), cmsKey };
};

export const listCountries = (language: TextLanguage) =>
  Object.keys(threeLetterCodes)
    .map((id) => describeCountry(id, language))
    .sort((a, b) => (a.name ?? "").localeCompare(b.name ?? "", language));

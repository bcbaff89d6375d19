/*
 * A fixed list of locales, in which each language appears with two countries.
 */
import type { Locale } from "../../../src/services/backend/master-data/records";

export const locales: Locale[] = [
  { id: "en_GB", countryId: "GB", language: "en" },
  { id: "en_US", countryId: "US", language: "en" },
  { id: "de_DE", countryId: "DE", language: "de" },
  { id: "de_CH", countryId: "CH", language: "de" },
];

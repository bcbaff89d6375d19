/*
 * Builds the text service's tables, by language, cluster and code, from JSON files and from the
 * names that the content service serves. They are built once, when the module loads, and the
 * hashes are computed from them on each call.
 */
import { createHash } from "node:crypto";
import germanInsurance from "../../src/i18n/resources/de/insurance.json";
import germanServices from "../../src/i18n/resources/de/ssr.json";
import englishInsurance from "../../src/i18n/resources/en/insurance.json";
import englishServices from "../../src/i18n/resources/en/ssr.json";
import { ContentType } from "../../src/i18n/served/ContentType";
import germanTexts from "./de/clusters.json";
import englishTexts from "./en/clusters.json";
import { listTexts } from "./readTexts";
import type { TextLanguage } from "./TextLanguage";

type Cluster = Record<string, string>;

/**
 * Insurance and service texts come from the app's own resources and replace clusters of the same
 * name in the JSON files.
 */
const ownTexts = {
  en: { ...englishTexts, INSURANCE: englishInsurance, SSR: englishServices },
  de: { ...germanTexts, INSURANCE: germanInsurance, SSR: germanServices },
};

/** The names that the content service gives the same codes, in English where German lacks them. */
const nameCodes = (language: TextLanguage, ...families: string[]): Cluster =>
  Object.fromEntries(
    families.flatMap((family) => [...listTexts("en", family), ...listTexts(language, family)]),
  );

/**
 * The clusters named here replace those spread in before them. Within one, the last entry for a
 * code wins: German follows English, and for prices a code in both families takes its text from
 * the taxes.
 */
const buildClusters = (language: TextLanguage): Record<ContentType, Cluster> => ({
  ...ownTexts[language],
  AIRCRAFT: nameCodes(language, "aircraftTypes"),
  AIRPORT: nameCodes(language, "airports"),
  CARRIER: nameCodes(language, "carriers"),
  COMPARTMENT: nameCodes(language, "compartments"),
  COUNTRY: nameCodes(language, "countries"),
  PRICE: nameCodes(language, "priceComponents", "taxes"),
  REGION: nameCodes(language, "regions"),
});

/** The text service's texts by cluster and code. */
export const textClusters = { en: buildClusters("en"), de: buildClusters("de") };

/** Changes exactly when the cluster's texts do. */
export const hashClusters = (language: TextLanguage) =>
  Object.fromEntries(
    Object.values(ContentType).map((type) => [
      type,
      createHash("sha256").update(JSON.stringify(textClusters[language][type])).digest("hex"),
    ]),
  );

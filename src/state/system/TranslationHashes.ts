const contentTypes = [
  "AIRCRAFT",
  "REGION",
  "CARRIER",
  "COUNTRY",
  "AIRPORT",
  "PRICE",
  "SSR",
  "SSR_CLUSTER",
  "DOT",
  "COMPARTMENT",
  "INSURANCE",
] as const;

type HashesByContentType = Record<(typeof contentTypes)[number], string>;

/** The hash of each text cluster last loaded from the text service, per language. */
export type TranslationHashes = Record<"en" | "de", HashesByContentType>;

const noHashes = Object.fromEntries(contentTypes.map((type) => [type, ""])) as HashesByContentType;

export const initialTranslationHashes: TranslationHashes = { en: noHashes, de: noHashes };

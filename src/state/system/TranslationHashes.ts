import type { SimplifiedLanguageCodes } from "@/i18n/languages";
import { type ClusterHashes, ContentType } from "@/i18n/served/ContentType";

/** The hash of each text cluster that the device keeps, per language. */
export type TranslationHashes = Record<SimplifiedLanguageCodes, ClusterHashes>;

const noHashes = Object.fromEntries(
  Object.values(ContentType).map((type) => [type, ""]),
) as ClusterHashes;

export const initialTranslationHashes: TranslationHashes = { en: noHashes, de: noHashes };

/*
 * Keeps text clusters in the device's storage as JSON, one entry for each language and cluster.
 * Reading treats a missing, damaged or unexpected entry alike, as nothing, while a failed write is
 * left to the caller of saveTranslations.
 */
import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";
import type { SimplifiedLanguageCodes } from "../languages";
import type { ContentType } from "./ContentType";

const getCacheKey = (language: SimplifiedLanguageCodes, type: ContentType) =>
  `@translations${language}${type.toLowerCase()}`;

/** The cluster as the device keeps it; nothing when it is missing or can't be read. */
export const loadTranslations = async (language: SimplifiedLanguageCodes, type: ContentType) => {
  try {
    const text = await persistentStorage.getItem(getCacheKey(language, type));
    const texts: unknown = text ? JSON.parse(text) : undefined;
    // Valid JSON can still be a number or a list.
    return isRecord(texts) ? texts : undefined;
  } catch (error) {
    logError({ functionName: "loadTranslations", additionalInfo: { language, type }, error });
    return undefined;
  }
};

export const saveTranslations = (
  language: SimplifiedLanguageCodes,
  type: ContentType,
  texts: Record<string, unknown>,
) => persistentStorage.setItem(getCacheKey(language, type), JSON.stringify(texts));

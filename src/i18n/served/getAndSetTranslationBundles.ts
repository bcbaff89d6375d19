import { loadContentClient } from "@/services/backend/content/loadContentClient";
import { logError } from "@/services/platform/logging";
import { i18n } from "../instance";
import { getTextLanguage } from "../languages";
import { OPTIMIZELY_NAMESPACE } from "../OptimizelyICU";
import { filterAndTransformData } from "./filterAndTransformData";

const BUNDLE_LOCALES = ["en-US", "de-DE"] as const;
type BundleLocale = (typeof BUNDLE_LOCALES)[number];

const functionName = "getTranslationBundle";

/** The content service's texts by group; nothing when none came. Never rejects. */
export const getTranslationBundle = async (locale: BundleLocale) => {
  const answer = await loadContentClient()
    .then((contentClient) =>
      contentClient.getApilocalizationbundlesBundle({
        params: { bundle: "MOBILE" },
        headers: { "Accept-Language": locale },
      }),
    )
    .catch((error) => logError({ functionName, error }));
  const groups = filterAndTransformData(answer);
  if (Object.keys(groups).length > 0) return groups;
  logError({ functionName, error: "No data fetched" });
  return undefined;
};

/** A served group takes the place of the whole built-in one of its name; the others stay. */
export const getAndSetTranslationBundles = async () => {
  await Promise.all(
    BUNDLE_LOCALES.map(async (locale) => {
      const groups = await getTranslationBundle(locale);
      if (groups) i18n.addResourceBundle(getTextLanguage(locale), OPTIMIZELY_NAMESPACE, groups);
    }),
  );
};

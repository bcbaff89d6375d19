import { OPTIMIZELY_NAMESPACE } from "./OptimizelyICU";

/** The text key of a content-service key: "currencies/USD" is "translationBundle:currencies:USD". */
export const getTranslationKeyFromCmsKey = (cmsKey: string | undefined) => {
  const path = cmsKey?.trim().replaceAll("/", ":");
  return path ? `${OPTIMIZELY_NAMESPACE}:${path}` : "";
};

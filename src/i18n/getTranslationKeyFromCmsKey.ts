import { OPTIMIZELY_NAMESPACE } from "./OptimizelyICU";

/** The text key of a content-service key: "buttons/edit" is "translationBundle:buttons:edit". */
export const getTranslationKeyFromCmsKey = (cmsKey: string | undefined) => {
  const path = cmsKey?.trim().replaceAll("/", ":");
  return path ? `${OPTIMIZELY_NAMESPACE}:${path}` : "";
};

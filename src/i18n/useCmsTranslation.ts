import { useCallback } from "react";
import { useTranslation } from "react-i18next";
import { getTranslationKeyFromCmsKey } from "./getTranslationKeyFromCmsKey";
import { OPTIMIZELY_NAMESPACE } from "./OptimizelyICU";

/** Looks texts up by content-service keys ("buttons/edit"), or by finished text keys. */
export const useCmsTranslation = (namespaces: string[] = []) => {
  const { t: translate } = useTranslation([OPTIMIZELY_NAMESPACE, ...namespaces]);
  const t = useCallback(
    (key: string | undefined, isTextKey = false) =>
      translate(isTextKey ? (key ?? "") : getTranslationKeyFromCmsKey(key)),
    [translate],
  );
  return { t };
};

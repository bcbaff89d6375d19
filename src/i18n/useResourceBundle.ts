import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { getSimpleLanguageCode } from "./languages";
import { useGetCurrentLanguage } from "./useGetCurrentLanguage";

export type ResourceBundleProps = {
  namespace: string;
  /** A group inside the namespace; ":" separates levels. */
  key?: string;
};

/** A whole table in the current language, never in another one. */
export const useResourceBundle = ({ namespace, key }: ResourceBundleProps) => {
  const { i18n } = useTranslation();
  const language = getSimpleLanguageCode(useGetCurrentLanguage());
  return useMemo(
    (): Record<string, string> | undefined =>
      key
        ? i18n.getResource(language, namespace, key, { keySeparator: ":" })
        : i18n.getResourceBundle(language, namespace),
    [i18n, language, namespace, key],
  );
};

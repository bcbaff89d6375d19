import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { transformObjectAndSort } from "@/common/objects";
import { getSimpleLanguageCode } from "./languages";
import { useGetCurrentLanguage } from "./useGetCurrentLanguage";

/** Rows that name a place a second time, for displays that the app doesn't have. */
const HELPER_ROW = /__display$/;

type ResourceBundleProps = {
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

/** A whole table of the current language as {code, name} rows, sorted by name. */
export const useResourceBundleAsSortedObject = (props: ResourceBundleProps) => {
  const bundle = useResourceBundle(props);
  const language = useGetCurrentLanguage();
  return useMemo(
    () => transformObjectAndSort(bundle, language).filter(({ code }) => !HELPER_ROW.test(code)),
    [bundle, language],
  );
};

import { useMemo } from "react";
import { transformObjectAndSort } from "@/common/objects";
import { useGetCurrentLanguage } from "./useGetCurrentLanguage";
import { type ResourceBundleProps, useResourceBundle } from "./useResourceBundle";

/** Rows that name a place a second time, for displays that the app doesn't have. */
const HELPER_ROW = /__display$/;

/** A whole table of the current language as {code, name} rows, sorted by name. */
export const useResourceBundleAsSortedObject = (props: ResourceBundleProps) => {
  const bundle = useResourceBundle(props);
  const language = useGetCurrentLanguage();
  return useMemo(
    () => transformObjectAndSort(bundle, language).filter(({ code }) => !HELPER_ROW.test(code)),
    [bundle, language],
  );
};

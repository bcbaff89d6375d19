import { keepPreviousData } from "@tanstack/react-query";

import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { selectPreferredLocaleId } from "@/state/system/selectors";

import { masterdataHooks } from "../master-data/masterdataApi";

/** The countries for the preferred locale; undefined while none have arrived. */
export function useCountries() {
  const localeId = useAppSelector(selectPreferredLocaleId);
  const { data, error } = masterdataHooks.useGetCountries(
    { queries: { localeId } },
    { placeholderData: keepPreviousData },
  );
  if (error) {
    logError({ functionName: "useGetCountries", error });
  }
  return data;
}

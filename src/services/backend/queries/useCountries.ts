import { keepPreviousData } from "@tanstack/react-query";

import { useAppSelector } from "@/state/hooks";
import { selectPreferredLocaleId } from "@/state/system/selectors";

import { masterdataHooks } from "../master-data/masterdataApi";
import { useRecordedFailure } from "./useRecordedFailure";

/** The countries for the preferred locale; undefined while none have arrived. */
export function useCountries() {
  const localeId = useAppSelector(selectPreferredLocaleId);
  const { data, error } = masterdataHooks.useGetCountries(
    { queries: { localeId } },
    { placeholderData: keepPreviousData },
  );
  useRecordedFailure("useGetCountries", error);
  return data;
}

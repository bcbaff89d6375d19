import { keepPreviousData } from "@tanstack/react-query";

import { useAppSelector } from "@/state/hooks";
import { selectPreferredLocaleId } from "@/state/system/selectors";

import { masterdataHooks } from "../master-data/masterdataApi";
import { useQueryWithExtensions } from "./useQueryWithExtensions";
import { useRecordedFailure } from "./useRecordedFailure";

/** The countries for the preferred locale, with a retry by hand. */
export function useCountriesQuery() {
  const localeId = useAppSelector(selectPreferredLocaleId);
  const query = useQueryWithExtensions(
    masterdataHooks,
    "getCountries",
    { queries: { localeId } },
    { placeholderData: keepPreviousData },
  );
  useRecordedFailure("useGetCountries", query.error);
  return query;
}

/** Undefined while none have arrived. */
export const useCountries = () => useCountriesQuery().data;

import { keepPreviousData } from "@tanstack/react-query";

import { masterdataHooks } from "../master-data/masterdataApi";
import { useRecordedFailure } from "./useRecordedFailure";

/** The currencies that can be chosen, in the service's order; undefined while none have arrived. */
export function useCurrencies() {
  const { data, error } = masterdataHooks.useGetCurrencies(
    {},
    { placeholderData: keepPreviousData },
  );
  useRecordedFailure("useGetCurrencies", error);
  return data;
}

import { keepPreviousData } from "@tanstack/react-query";

import { logError } from "@/services/platform/logging";

import { masterdataHooks } from "../master-data/masterdataApi";

/** The currencies that can be chosen, in the service's order; undefined while none have arrived. */
export function useCurrencies() {
  const { data, error } = masterdataHooks.useGetCurrencies(
    {},
    { placeholderData: keepPreviousData },
  );
  if (error) {
    logError({ functionName: "useGetCurrencies", error });
  }
  return data;
}

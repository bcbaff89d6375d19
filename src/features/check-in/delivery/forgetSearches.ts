import type { QueryKey } from "@tanstack/react-query";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import { queryClient } from "@/services/backend/queryClient";

/** Drops the cached answers of the searches; screens that still show one ask again. */
export function forgetSearches(queryKey: QueryKey): void {
  queryClient.removeQueries({ queryKey, type: "inactive" });
  void queryClient.resetQueries({ queryKey });
}

/** Every search for the reference, whatever names and dates it went out with. */
export const getSearchKey = (recordLocator: string) =>
  deliveryHooks.getKeyByPath("get", deliveryHooks.endpoints.getDeliveries.path, {
    queries: { recordLocator },
  });

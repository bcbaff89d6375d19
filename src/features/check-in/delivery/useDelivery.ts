import { useIsMutating } from "@tanstack/react-query";
import { useMemo } from "react";
import { z } from "zod";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import { deliveryPax } from "@/services/backend/delivery/paxRecords";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { queryClient } from "@/services/backend/queryClient";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { replacePassengers } from "./changeCachedDelivery";

interface DeliveryAccess {
  deliveryId: string;
  /** The passenger that `mutatePax` writes. */
  paxId?: string;
  /** False: shows what other screens have loaded. */
  shouldFetchData?: boolean;
}

export const getDeliveryRequest = (deliveryId: string) => ({
  params: { deliveryId },
  queries: { checkAcceptanceCriteria: true },
});

/**
 * The delivery that all steps of a check-in share, and the only way to write its passengers. Writes
 * take whole passengers with their changes put in.
 */
export function useDelivery({ deliveryId, paxId = "", shouldFetchData = true }: DeliveryAccess) {
  const deliveryQuery = useQueryWithExtensions(
    deliveryHooks,
    "getDeliveryById",
    getDeliveryRequest(deliveryId),
    { enabled: shouldFetchData && deliveryId !== "" },
  );
  const { key, data: delivery } = deliveryQuery;
  const { localeId, market } = getCurrentLocaleInfo();
  const queries = { localeId, market };

  // Passengers are sent whole, so a write that is under way, even of a screen that was left, would undo
  // the next one: every screen waits for it.
  const mutationKey = ["passengers", deliveryId];
  const isMutationPending = useIsMutating({ mutationKey }) > 0;
  const isOffline = useAppSelector(({ system }) => system.isOffline);

  // The cache takes the answers here, not in the caller's handlers, which end with the screen.
  const modifyPaxMutation = useMutationWithExtensions(
    deliveryHooks,
    "modifyPax",
    { params: { deliveryId, paxId }, queries },
    { mutationKey, onSuccess: (passenger) => replacePassengers(key, [passenger]) },
  );
  const modifyMultiplePaxMutation = useMutationWithExtensions(
    deliveryHooks,
    "modifyPaxes",
    { params: { deliveryId }, queries },
    {
      mutationKey,
      onSuccess: (answer) => {
        const passengers = z.array(deliveryPax).safeParse(answer);
        if (passengers.success) {
          replacePassengers(key, passengers.data);
          return;
        }
        logError({ functionName: "modifyPaxes", error: "unreadable passengers" });
        void queryClient.invalidateQueries({ queryKey: key, exact: true });
      },
    },
  );

  const newestWrite =
    modifyMultiplePaxMutation.submittedAt > modifyPaxMutation.submittedAt
      ? modifyMultiplePaxMutation
      : modifyPaxMutation;

  return {
    deliveryQuery,
    selectedPax: useMemo(() => delivery?.pax.filter(({ selected }) => selected) ?? [], [delivery]),
    mutatePax: modifyPaxMutation.mutate,
    mutateMultiplePax: modifyMultiplePaxMutation.mutate,
    modifyPaxMutation,
    modifyMultiplePaxMutation,
    isMutationPending,
    paxMutationErrorCode:
      newestWrite.errorCode ??
      (isMutationPending && isOffline ? QueryWithExtensionsErrorCode.Offline : undefined),
  };
}

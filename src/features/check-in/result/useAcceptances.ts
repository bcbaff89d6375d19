import { useMutationState } from "@tanstack/react-query";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { queryClient } from "@/services/backend/queryClient";
import { applyAcceptances } from "../delivery/changeCachedDelivery";
import { useDelivery } from "../delivery/useDelivery";

/** Sends the acceptances of a delivery. Its cached states follow the answer, also when the screen is left. */
export const useAcceptances = (deliveryId: string) => {
  const { localeId, market } = getCurrentLocaleInfo();
  const { key } = useDelivery({ deliveryId, shouldFetchData: false }).deliveryQuery;
  const underWay = { mutationKey: ["acceptances", deliveryId], status: "pending" } as const;
  const { mutateAsync } = useMutationWithExtensions(
    deliveryHooks,
    "createAcceptances",
    { params: { deliveryId }, queries: { localeId, market } },
    { mutationKey: underWay.mutationKey, onSuccess: (answer) => applyAcceptances(key, answer) },
  );
  const pauses = useMutationState({ filters: underWay, select: ({ state }) => state.isPaused });

  /** A screen that was left may still be sending. Resolves with whether there was one to wait for. */
  const waitForOthers = () =>
    new Promise<boolean>((resolve) => {
      const cache = queryClient.getMutationCache();
      const isUnderWay = () => cache.find(underWay) !== undefined;
      if (!isUnderWay()) {
        resolve(false);
        return;
      }
      const unsubscribe = cache.subscribe(() => {
        if (isUnderWay()) return;
        unsubscribe();
        resolve(true);
      });
    });

  return { send: mutateAsync, waitForOthers, isPaused: pauses.includes(true) };
};

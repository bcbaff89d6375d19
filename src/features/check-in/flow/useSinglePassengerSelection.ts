import { useEffect, useState } from "react";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { useDelivery } from "../delivery/useDelivery";

interface Selection {
  deliveryId: string;
  eligiblePax: readonly DeliveryPax[];
  /** The steps may begin. */
  isReady: boolean;
}

/**
 * Where there is nothing to choose, the passenger is selected before the first step: once, because
 * the records sent back whole are those of the search, which soon are older than what is entered.
 */
export const useSinglePassengerSelection = ({ deliveryId, eligiblePax, isReady }: Selection) => {
  const { mutateMultiplePax, modifyMultiplePaxMutation } = useDelivery({
    deliveryId,
    shouldFetchData: false,
  });
  const [state, setState] = useState<"due" | "running" | "done" | "failed">("due");
  const hasChoice = eligiblePax.length > 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: later answers of the search change nothing
  useEffect(() => {
    if (!isReady || state !== "due") return;
    if (hasChoice) {
      setState("done");
      return;
    }
    setState("running");
    mutateMultiplePax(
      eligiblePax.map((passenger) => ({ ...passenger, selected: true })),
      { onSuccess: () => setState("done"), onError: () => setState("failed") },
    );
  }, [isReady, state]);

  // Without a connection the request waits, and the passenger needn't.
  const hasFailed =
    state === "failed" || (state === "running" && Boolean(modifyMultiplePaxMutation.errorCode));
  return {
    isSelecting: !hasChoice && !hasFailed && state !== "done",
    needsSelectionByHand: hasChoice || hasFailed,
  };
};

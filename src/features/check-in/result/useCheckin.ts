import { useMutation } from "@tanstack/react-query";
import { useCallback, useState } from "react";
import { useFibonacciInterval } from "@/common/hooks/useFibonacciInterval";
import { useErrorDuringRetry } from "@/services/backend/queries/useErrorDuringRetry";
import { useFailure } from "@/services/backend/queries/useFailure";
import { queryClient } from "@/services/backend/queryClient";
import { logger } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { useDelivery } from "../delivery/useDelivery";
import { checkIn, updateResult } from "./checkIn";

const FIRST_PAUSE_BETWEEN_UPDATES = 5000;

/** Checks the selected passengers of a delivery in. */
export const useCheckin = ({ deliveryId }: { deliveryId: string }) => {
  const dispatch = useAppDispatch();
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId, shouldFetchData: false });
  const { data: delivery } = deliveryQuery;
  // Whoever is chosen when the screen opens: an update may have other choices.
  const [chosenPax] = useState(() => new Set(selectedPax.map(({ id }) => id)));

  const mutationKey = ["check-in", deliveryId];
  const run = useMutation({
    mutationKey,
    // One after the other: a screen that was left may still be sending.
    scope: { id: mutationKey.join(" ") },
    mutationFn: () => {
      const earlier = queryClient
        .getMutationCache()
        .findAll({ mutationKey, predicate: ({ state }) => state.status !== "pending" });
      const hasFailedBefore = earlier.at(-1)?.state.status === "error";
      return dispatch(checkIn({ deliveryId, chosenPax, hasFailedBefore }));
    },
    onError: (failure) => logger.error("Error during checkin: ", failure),
  });
  const { startRetry, endRetry, ...shown } = useErrorDuringRetry(run.error);
  const { errorCode, isManuallyRefetching } = useFailure({
    ...shown,
    isPending: run.isPending,
    isPaused: run.isPaused || deliveryQuery.isPaused,
  });

  const update = useCallback(
    // The next one follows.
    () => dispatch(updateResult({ deliveryId, chosenPax })).catch(() => {}),
    [dispatch, deliveryId, chosenPax],
  );
  // Where only the acceptance's answer tells the result, the hints are still to come.
  const isUpdateOwed = run.isSuccess && deliveryQuery.isError;
  useFibonacciInterval(
    update,
    isUpdateOwed ? FIRST_PAUSE_BETWEEN_UPDATES : null,
    Number.POSITIVE_INFINITY,
  );

  return {
    checkin: run.mutate,
    /** Rejects when it fails again; the first failure stays. */
    retry: () => {
      startRetry();
      return run.mutateAsync().finally(endRetry);
    },
    result: run.isSuccess && delivery ? { delivery, chosenPax } : undefined,
    isManuallyRefetching,
    errorCode,
  };
};

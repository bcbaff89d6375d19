import { unwrapResult } from "@reduxjs/toolkit";
import { useState } from "react";
import { REQUEST_TIMEOUT } from "@/common/constants";
import { waitAtMost } from "@/common/waitAtMost";
import { fetchChangedBookings } from "@/features/bookings";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import type { Delivery } from "@/services/backend/delivery/records";
import { useFailure } from "@/services/backend/queries/useFailure";
import { useMutationWithExtensions } from "@/services/backend/queries/useMutationWithExtensions";
import { logger } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import type { AppDispatch } from "@/state/RootState";
import { useDelivery } from "../delivery/useDelivery";
import { retrieveBoardingPassAfterCheckin } from "../passengers/retrieveBoardingPassAfterCheckin";
import { type CheckinResult, createCheckinResult, getItemsToAccept } from "./checkInResult";

export class CheckinError extends Error {
  override readonly name = "CheckinError";
}

const toCheckinError = (error: unknown) =>
  new CheckinError(
    error instanceof Error ? error.message : "An unknown error during checkin occurred",
  );

const refreshBookings = (dispatch: AppDispatch): Promise<unknown> =>
  dispatch(fetchChangedBookings())
    .then(unwrapResult)
    .catch((error: unknown) =>
      logger.warn("Error during refetching bookings after successful checkin: ", error),
    );

/** Checks the selected passengers of a delivery in. */
export const useCheckin = ({ deliveryId }: { deliveryId: string }) => {
  const dispatch = useAppDispatch();
  const { localeId, market } = getCurrentLocaleInfo();
  const { deliveryQuery } = useDelivery({ deliveryId, shouldFetchData: false });
  const acceptances = useMutationWithExtensions(deliveryHooks, "createAcceptances", {
    params: { deliveryId },
    queries: { localeId, market },
  });
  const [run, setRun] = useState<{ isRunning: boolean; error: Error | null }>({
    isRunning: false,
    error: null,
  });

  const isPaused = acceptances.isPaused || deliveryQuery.isPaused;

  // The query may carry a failure of an earlier step, and fail again behind the result.
  const { errorCode } = useFailure({
    error: run.error,
    isPending: run.isRunning,
    isPaused,
    isManuallyRefetching: false,
  });

  const reload = async (): Promise<Delivery> => {
    const { data, error } = await deliveryQuery.refetch();
    if (error) logger.error("Error during delivery refetch: ", error);
    if (error || !data) throw error ?? new Error("No delivery found");
    return data;
  };

  const post = async (items: ReturnType<typeof getItemsToAccept>) => {
    try {
      return await acceptances.mutateAsync(items);
    } catch (error) {
      // The passengers may be accepted all the same, and leave without another try.
      void refreshBookings(dispatch);
      throw error;
    }
  };

  const accept = async (delivery: Delivery | undefined): Promise<CheckinResult> => {
    const [firstItem] = delivery?.items ?? [];
    if (!delivery || !firstItem) throw new Error("No deliverable items found");

    const items = getItemsToAccept(delivery);
    const answer = items.length > 0 ? await post(items) : [];

    // Whoever has been accepted gets the pass, also when the delivery can't be loaded.
    const reloading = reload();
    await reloading.catch(() => {});
    void dispatch(retrieveBoardingPassAfterCheckin(firstItem.recordLocator));
    const refreshing = refreshBookings(dispatch);
    const result = createCheckinResult(await reloading, answer);
    await waitAtMost(REQUEST_TIMEOUT, refreshing);
    return result;
  };

  const track = async (work: () => Promise<CheckinResult>): Promise<CheckinResult> => {
    setRun(({ error }) => ({ isRunning: true, error }));
    try {
      const result = await work();
      setRun({ isRunning: false, error: null });
      return result;
    } catch (error) {
      const failure = toCheckinError(error);
      logger.error("Error during checkin: ", error);
      setRun({ isRunning: false, error: error instanceof Error ? error : failure });
      throw failure;
    }
  };

  return {
    checkin: () => track(() => accept(deliveryQuery.data)),
    /** Begins with what the service knows by now: an acceptance may have arrived without an answer. */
    retry: () => track(async () => accept(await reload())),
    deliveryQuery,
    deliveryError: deliveryQuery.error,
    createAcceptancesError: acceptances.error,
    /** To the end of the run, so that nobody starts a second one. */
    isRefetching: run.isRunning && !isPaused,
    errorCode,
  };
};

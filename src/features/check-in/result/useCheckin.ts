import { unwrapResult } from "@reduxjs/toolkit";
import { onlineManager } from "@tanstack/react-query";
import { useCallback, useRef, useState } from "react";
import { useFibonacciInterval } from "@/common/hooks/useFibonacciInterval";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { fetchChangedBookings } from "@/features/bookings";
import type { Delivery, DeliveryAcceptanceView } from "@/services/backend/delivery/records";
import { useFailure } from "@/services/backend/queries/useFailure";
import { queryClient } from "@/services/backend/queryClient";
import { logger } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import type { AppDispatch } from "@/state/RootState";
import { useDelivery } from "../delivery/useDelivery";
import { findRefusal } from "../flow/translateMessageCodeError";
import { retrieveBoardingPassAfterCheckin } from "../passengers/retrieveBoardingPassAfterCheckin";
import { acceptPassHolders } from "./acceptPassHolders";
import {
  type CheckinResult,
  getChosenPax,
  getItemsToAccept,
  isAnybodyCheckedIn,
  sortChosenItems,
} from "./checkInResult";
import { useAcceptances } from "./useAcceptances";

/**
 * How a check-in has ended. The cached delivery tells the rest: as the service has it now, or after
 * "answered" only with the states of the acceptance's answer, because it couldn't be loaded again.
 */
type Outcome = "loaded" | "answered" | "refused";

interface Run {
  isRunning: boolean;
  error: Error | null;
  outcome?: Outcome;
}

const FIRST_PAUSE_BETWEEN_RELOADS = 5000;

export class CheckinError extends Error {
  override readonly name = "CheckinError";
}

const toCheckinError = (error: unknown) =>
  new CheckinError(
    error instanceof Error ? error.message : "An unknown error during checkin occurred",
  );

/** Nobody has to wait for it. */
const refreshBookings = (dispatch: AppDispatch) => {
  dispatch(fetchChangedBookings())
    .then(unwrapResult)
    .catch((error: unknown) =>
      logger.warn("Error during refetching bookings after checkin: ", error),
    );
};

/** Checks the selected passengers of a delivery in. */
export const useCheckin = ({ deliveryId }: { deliveryId: string }) => {
  const dispatch = useAppDispatch();
  const { deliveryQuery } = useDelivery({ deliveryId, shouldFetchData: false });
  const { key, data, refetch } = deliveryQuery;
  const acceptances = useAcceptances(deliveryId);
  const chosenPax = useRef<CheckinResult["chosenPax"]>(undefined);
  const [{ isRunning, error, outcome }, setRun] = useState<Run>({ isRunning: false, error: null });
  const isPaused = acceptances.isPaused || deliveryQuery.isPaused;

  // The query may carry a failure of an earlier step, and fail again behind the result.
  const { errorCode } = useFailure({
    error,
    isPending: isRunning,
    isPaused,
    isManuallyRefetching: false,
  });

  /** As the cache has it now, not as it was when the screen was drawn. */
  const getResult = (): CheckinResult | undefined => {
    const delivery = queryClient.getQueryData<Delivery>(key);
    if (!delivery) return undefined;
    chosenPax.current ??= getChosenPax(delivery);
    return { delivery, chosenPax: chosenPax.current };
  };
  const isEverybodyAccepted = () => {
    const result = getResult();
    return result !== undefined && sortChosenItems(result).isEverybodyAccepted;
  };

  /** Resolves with how it has ended, as far as the service tells. */
  const reload = async (): Promise<Outcome | undefined> => {
    const known = queryClient.getQueryData<Delivery>(key);
    const { data: reloaded, error: failure } = await refetch();
    if (failure) {
      logger.error("Error during delivery refetch: ", failure);
      throw failure;
    }
    if (known && reloaded?.items.length === 0) {
      // Once the check-in has closed there are no items any more, but whoever was accepted stays so.
      const closed = { ...reloaded, items: known.items, flights: known.flights };
      queryClient.setQueryData<Delivery>(key, closed);
      // Where the acceptance's answer was lost, only the passes tell.
      if (!isEverybodyAccepted()) {
        queryClient.setQueryData<Delivery>(key, await dispatch(acceptPassHolders(closed)));
      }
    }
    if (isEverybodyAccepted()) return "loaded";
    const result = getResult();
    if (!result || !findRefusal(result.delivery.messageCodes)) return undefined;
    return isAnybodyCheckedIn(result) ? "loaded" : "refused";
  };
  const newestReload = useNewestRef(reload);

  const refresh = () => {
    const recordLocator = getResult()?.delivery.items[0]?.recordLocator;
    if (recordLocator) void dispatch(retrieveBoardingPassAfterCheckin(recordLocator));
    refreshBookings(dispatch);
  };

  const accept = async (): Promise<Outcome> => {
    const result = getResult();
    if (!result?.delivery.items.length) throw new Error("No deliverable items found");

    const items = getItemsToAccept(result);
    let answer: DeliveryAcceptanceView[] = [];
    try {
      if (items.length > 0) answer = await acceptances.send(items);
    } catch (failure) {
      // It may have arrived all the same, or too late.
      const outcome = await reload().catch(() => undefined);
      refresh();
      if (outcome) return outcome;
      throw failure;
    }

    refresh();
    const answered = new Set(answer.map((view) => view.deliverableFlightItemId));
    const isAnswerComplete = items.every((item) => answered.has(item.deliverableFlightItemId));
    // Without a connection the reload would wait for it.
    if (isAnswerComplete && !onlineManager.isOnline()) return "answered";
    try {
      return (await reload()) ?? "loaded";
    } catch (failure) {
      if (isAnswerComplete) return "answered";
      throw failure;
    }
  };

  const run = async (isRepeated: boolean): Promise<void> => {
    setRun(({ error }) => ({ isRunning: true, error }));
    try {
      // Whoever is chosen now: a reload may have other choices.
      getResult();
      const hasWaited = await acceptances.waitForOthers();
      const isUncertain = (isRepeated || hasWaited) && !isEverybodyAccepted();
      const earlierOutcome = isUncertain ? await reload() : undefined;
      if (earlierOutcome) refresh();
      const outcome = earlierOutcome ?? (await accept());
      setRun({ isRunning: false, error: null, outcome });
    } catch (error) {
      const failure = toCheckinError(error);
      logger.error("Error during checkin: ", error);
      setRun({ isRunning: false, error: error instanceof Error ? error : failure });
      throw failure;
    }
  };

  const reloadBehindResult = useCallback(
    () =>
      newestReload.current().then(
        (outcome = "loaded") => setRun({ isRunning: false, error: null, outcome }),
        // It has been logged, and the next one follows.
        () => {},
      ),
    [newestReload],
  );
  useFibonacciInterval(
    reloadBehindResult,
    outcome === "answered" ? FIRST_PAUSE_BETWEEN_RELOADS : null,
    Number.POSITIVE_INFINITY,
  );

  const getSettledResult = (): CheckinResult | undefined => {
    if (!outcome || !data || !chosenPax.current) return undefined;
    // The codes of before the acceptance are none of its.
    const delivery = outcome === "answered" ? { ...data, messageCodes: [] } : data;
    return { delivery, chosenPax: chosenPax.current };
  };

  return {
    checkin: () => run(false),
    /** Begins with what the service knows by now. */
    retry: () => run(true),
    result: getSettledResult(),
    isRefused: outcome === "refused",
    /** To the end of the run, so that nobody starts a second one. */
    isRefetching: isRunning && !isPaused,
    errorCode,
  };
};

import { unwrapResult } from "@reduxjs/toolkit";
import type { NetworkMode } from "@tanstack/react-query";
import { fetchChangedBookings } from "@/features/bookings";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { deliveryApi, deliveryHooks } from "@/services/backend/delivery/deliveryApi";
import type { Delivery } from "@/services/backend/delivery/records";
import { queryClient } from "@/services/backend/queryClient";
import { logger } from "@/services/platform/logging";
import type { AppDispatch } from "@/state/RootState";
import { applyAcceptances } from "../delivery/changeCachedDelivery";
import { getDeliveryRequest } from "../delivery/useDelivery";
import { retrieveBoardingPassAfterCheckin } from "../passengers/retrieveBoardingPassAfterCheckin";
import { acceptPassHolders } from "./acceptPassHolders";
import { type CheckinResult, getItemsToAccept, isSettled, sortChosenItems } from "./checkInResult";

interface CheckIn {
  deliveryId: string;
  chosenPax: CheckinResult["chosenPax"];
}

const getQueryKey = (deliveryId: string) =>
  deliveryHooks.getKeyByPath(
    "get",
    deliveryHooks.endpoints.getDeliveryById.path,
    getDeliveryRequest(deliveryId),
  );

const getDelivery = (deliveryId: string) =>
  queryClient.getQueryData<Delivery>(getQueryKey(deliveryId));

/**
 * Loads what has come of a check-in. Once it has closed there are no items any more, but whoever was
 * accepted stays so; where the acceptance's answer was lost, only the passes tell.
 */
export const updateResult =
  ({ deliveryId, chosenPax }: CheckIn, networkMode: NetworkMode = "online") =>
  async (dispatch: AppDispatch): Promise<CheckinResult> => {
    const queryKey = getQueryKey(deliveryId);
    const keep = (delivery: Delivery): CheckinResult => {
      queryClient.setQueryData(queryKey, delivery);
      return { delivery, chosenPax };
    };
    const known = getDelivery(deliveryId);
    // A load that is under way may have begun before the acceptance.
    await queryClient.cancelQueries({ queryKey, exact: true });
    const queryFn = () => deliveryApi.getDeliveryById(getDeliveryRequest(deliveryId));
    const delivery = await queryClient
      .fetchQuery({ queryKey, queryFn, networkMode })
      .catch((error: unknown) => {
        logger.error("Error during delivery refetch: ", error);
        throw error;
      });
    if (!known || delivery.items.length > 0) return { delivery, chosenPax };

    const closed = keep({ ...delivery, items: known.items, flights: known.flights });
    if (sortChosenItems(closed).isEverybodyAccepted) return closed;
    return keep(await dispatch(acceptPassHolders(closed.delivery)));
  };

/** Resolves with whether the answer names everybody. */
const accept = async (deliveryId: string, items: ReturnType<typeof getItemsToAccept>) => {
  if (items.length === 0) return true;
  const { localeId, market } = getCurrentLocaleInfo();
  const config = { params: { deliveryId }, queries: { localeId, market } };
  const answer = await deliveryApi.createAcceptances(items, config);
  applyAcceptances(getQueryKey(deliveryId), answer);
  const answered = new Set(answer.map((view) => view.deliverableFlightItemId));
  return items.every((item) => answered.has(item.deliverableFlightItemId));
};

/** Nobody has to wait for it. */
const refreshBookings =
  (deliveryId: string) =>
  (dispatch: AppDispatch): void => {
    const recordLocator = getDelivery(deliveryId)?.items[0]?.recordLocator;
    if (recordLocator) void dispatch(retrieveBoardingPassAfterCheckin(recordLocator));
    dispatch(fetchChangedBookings())
      .then(unwrapResult)
      .catch((error: unknown) =>
        logger.warn("Error during refetching bookings after checkin: ", error),
      );
  };

/** Resolves as soon as the cached delivery tells what has come of it. */
export const checkIn =
  ({ hasFailedBefore, ...given }: CheckIn & { hasFailedBefore: boolean }) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const { deliveryId, chosenPax } = given;
    /** An acceptance that has failed may have arrived all the same, or too late. */
    const isSettledByNow = async () => isSettled(await dispatch(updateResult(given)));
    const refresh = () => dispatch(refreshBookings(deliveryId));
    if (hasFailedBefore && (await isSettledByNow())) return refresh();

    const delivery = getDelivery(deliveryId);
    if (!delivery?.items.length) throw new Error("No deliverable items found");
    let isAnswered: boolean;
    try {
      isAnswered = await accept(deliveryId, getItemsToAccept({ delivery, chosenPax }));
    } catch (failure) {
      if (await isSettledByNow().catch(() => false)) return;
      throw failure;
    } finally {
      refresh();
    }

    // Where the answer tells the result, nobody has to wait for a connection.
    await dispatch(updateResult(given, isAnswered ? "always" : "online")).catch((error) => {
      if (!isAnswered) throw error;
    });
  };

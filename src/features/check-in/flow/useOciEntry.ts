import { useMemo, useRef } from "react";
import { useTranslation } from "react-i18next";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { PaxTypeId } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { useAppSelector } from "@/state/hooks";
import type { RouteParams } from "@/ui/navigation/RouteParams";
import { useDeliveries } from "../delivery/useDeliveries";
import { collectMissingAcceptanceCriteria } from "../delivery/useMissingAcceptanceCriteria";
import { nonSchengenEntryScreen, ociStepScreens, passengerSelection } from "./ociStepScreens";
import { translateMessageCodeError } from "./translateMessageCodeError";
import { useSinglePassengerSelection } from "./useSinglePassengerSelection";

const ELIGIBLE_TYPES: readonly string[] = [PaxTypeId.ADULT, PaxTypeId.ADOLESCENT, PaxTypeId.CHILD];
const NO_PAX: DeliveryPax[] = [];

/** Finds the delivery of a booking and lists the steps of its check-in, or tells why there are none. */
export const useOciEntry = (search: RouteParams["online-check-in"]) => {
  const { t } = useTranslation(["oci", OPTIMIZELY_NAMESPACE]);
  const { delivery, isLoading, isManuallyRefetching, manuallyRefetch, errorCode, trackingData } =
    useDeliveries(search);
  const hasResult = useAppSelector(({ ui }) => ui.preventCloseStates.finishedOnlineCheckin);

  const { id: deliveryId = "", pax = NO_PAX, messageCodes = [] } = delivery ?? {};
  const eligiblePax = useMemo(
    () => pax.filter(({ paxTypeId }) => ELIGIBLE_TYPES.includes(paxTypeId)),
    [pax],
  );
  const businessErrorContent = translateMessageCodeError(messageCodes, t);
  const isFirstLoad = isLoading && !isManuallyRefetching;
  const isStopped = Boolean(businessErrorContent) || delivery === undefined;

  const { isSelecting, needsSelectionByHand } = useSinglePassengerSelection({
    deliveryId,
    eligiblePax,
    isReady: !isStopped,
  });

  const steps = useMemo(() => {
    const missingAcceptanceCriteriaTexts = collectMissingAcceptanceCriteria(eligiblePax, t);
    const nextRoute = needsSelectionByHand
      ? StackScreen.PassengerSelection
      : StackScreen.PersonalData;
    return [
      ...(missingAcceptanceCriteriaTexts.length > 0
        ? [{ ...nonSchengenEntryScreen, params: { missingAcceptanceCriteriaTexts, nextRoute } }]
        : []),
      ...(needsSelectionByHand
        ? [{ ...passengerSelection, params: { paxCount: eligiblePax.length } }]
        : []),
      ...ociStepScreens,
    ].map((step) => ({ ...step, params: { deliveryId, ...step.params } }));
  }, [deliveryId, eligiblePax, needsSelectionByHand, t]);

  // Nothing that the search still learns takes the place of the check-in's result.
  const stepsBeforeResult = useRef(steps);
  if (!hasResult) stepsBeforeResult.current = steps;

  return {
    screens: isSelecting && !hasResult ? undefined : stepsBeforeResult.current,
    renderStatusScreen: isStopped && !hasResult,
    isLoading: isFirstLoad || (isSelecting && !isStopped),
    isManuallyRefetching,
    manuallyRefetch,
    // Once there is a delivery, a later search that fails changes nothing.
    errorCode: delivery ? undefined : errorCode,
    businessErrorContent,
    trackingData,
  };
};

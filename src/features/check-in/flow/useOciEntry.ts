import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { PaxTypeId } from "@/services/backend/delivery/enumerations";
import type { Delivery } from "@/services/backend/delivery/records";
import { useAppSelector } from "@/state/hooks";
import type { RouteParams } from "@/ui/navigation/RouteParams";
import { useDeliveries } from "../delivery/useDeliveries";
import { useDelivery } from "../delivery/useDelivery";
import { collectMissingAcceptanceCriteria } from "../delivery/useMissingAcceptanceCriteria";
import { nonSchengenEntryScreen, ociStepScreens, passengerSelection } from "./ociStepScreens";
import { translateMessageCodeError } from "./translateMessageCodeError";

const ELIGIBLE_TYPES: readonly string[] = [PaxTypeId.ADULT, PaxTypeId.ADOLESCENT, PaxTypeId.CHILD];

const listEligiblePax = ({ pax }: Delivery) =>
  pax.filter(({ paxTypeId }) => ELIGIBLE_TYPES.includes(paxTypeId));

const listSteps = (delivery: Delivery, hasChoice: boolean, t: (key: string) => string) => {
  const eligiblePax = listEligiblePax(delivery);
  const missingAcceptanceCriteriaTexts = collectMissingAcceptanceCriteria(eligiblePax, t);
  const nextRoute = hasChoice ? StackScreen.PassengerSelection : StackScreen.PersonalData;
  return [
    ...(missingAcceptanceCriteriaTexts.length > 0
      ? [{ ...nonSchengenEntryScreen, params: { missingAcceptanceCriteriaTexts, nextRoute } }]
      : []),
    ...(hasChoice ? [{ ...passengerSelection, params: { paxCount: eligiblePax.length } }] : []),
    ...ociStepScreens,
  ].map((step) => ({ ...step, params: { deliveryId: delivery.id, ...step.params } }));
};

/**
 * Finds the delivery of a booking. The steps of its check-in are listed once, when it can begin: what
 * the search learns later changes none of them.
 */
export const useOciEntry = (search: RouteParams["online-check-in"]) => {
  const { t } = useTranslation(["oci", OPTIMIZELY_NAMESPACE]);
  const { delivery, ...query } = useDeliveries(search);
  const { mutateMultiplePax, modifyMultiplePaxMutation } = useDelivery({
    deliveryId: delivery?.id ?? "",
    shouldFetchData: false,
  });
  const hasResult = useAppSelector(({ ui }) => ui.preventCloseStates.finishedOnlineCheckin);
  const [steps, setSteps] = useState<ReturnType<typeof listSteps>>();
  const businessErrorContent = translateMessageCodeError(delivery?.messageCodes ?? [], t);
  const canBegin = delivery !== undefined && !businessErrorContent;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the search's records soon are older than what is entered
  useEffect(() => {
    if (!canBegin || steps) return;
    const begin = (hasChoice: boolean) => setSteps(listSteps(delivery, hasChoice, t));
    const eligiblePax = listEligiblePax(delivery);
    if (eligiblePax.length > 1) {
      begin(true);
      return;
    }
    // Where there is nothing to choose, the app selects the passenger; if it can't, it's done by hand.
    mutateMultiplePax(
      eligiblePax.map((passenger) => ({ ...passenger, selected: true })),
      { onSuccess: () => begin(false), onError: () => begin(true) },
    );
  }, [canBegin]);

  return {
    /** A check-in that closes before its end says so at once. */
    steps: businessErrorContent && !hasResult ? undefined : steps,
    trackingData: query.trackingData,
    isManuallyRefetching: query.isManuallyRefetching,
    manuallyRefetch: query.manuallyRefetch,
    errorCode: delivery ? modifyMultiplePaxMutation.errorCode : query.errorCode,
    businessErrorContent,
  };
};

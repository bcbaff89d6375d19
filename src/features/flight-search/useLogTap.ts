/*
 * Gives components a function that reports taps through the analytics context of their screen,
 * adding the installation id from the store.
 */
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { selectInstallationId } from "@/state/system/selectors";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";

/** Logs a tap on one of the search's controls. */
export const useLogTap = () => {
  const { log } = useAnalyticsScreenContext();
  const clientId = useAppSelector(selectInstallationId);
  // The client id is spread last, so an entry of the same name in params can't replace it.
  return (category: string, params: object = {}) =>
    log({
      event: AnalyticsEvent.Modal,
      category,
      action: AnalyticsAction.Tap,
      otherParams: { ...params, [AnalyticsParam.ClientId]: clientId },
    });
};

import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";

/** Reports which of a step's buttons was pressed, and for which passenger. */
export const useStepClickLog = (screenName: string) => {
  const { log } = useAnalyticsScreenContext();
  return (button: "Add" | "Edit" | "CTA", paxId?: string) =>
    log({
      event: AnalyticsEvent.Modal,
      category: `${screenName}_ClickRate_${button}`,
      action: AnalyticsAction.Tap,
      otherParams: {
        [AnalyticsParam.ScreenName]: screenName,
        ...(paxId && { [AnalyticsParam.Pax]: paxId }),
      },
    });
};

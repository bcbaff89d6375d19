import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { Banner, type BannerProps } from "@/ui/components/Banner";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";

interface PassengerBannerProps extends Pick<BannerProps, "description" | "readMoreButtonProps"> {
  alert: "group" | "infants";
}

/** Explains a limit that the passengers have come to. */
export const PassengerBanner = ({ alert, ...props }: PassengerBannerProps) => {
  const log = useNewestRef(useAnalyticsScreenContext().log);

  useEffect(() => {
    log.current({
      event: AnalyticsEvent.BottomSheet,
      category: "passenger",
      action: AnalyticsAction.Show,
      otherParams: { [AnalyticsParam.Alert]: alert },
    });
  }, [log, alert]);

  return <Banner {...props} />;
};

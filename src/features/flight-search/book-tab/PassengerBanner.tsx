/*
 * Shows a banner about a passenger limit and reports to analytics which limit it was. Since the
 * report is tied to mounting, whoever renders the banner should do so only while the limit is
 * reached.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { Banner, type BannerProps } from "@/ui/components/Banner";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { Tokens } from "@/ui/design-system/tokens";

const styles = StyleSheet.create({ banner: { marginBottom: Tokens.spacing.gapL } });

interface PassengerBannerProps extends Pick<BannerProps, "description" | "readMoreButtonProps"> {
  alert: "group" | "infants";
}

/** Explains a limit that the passengers have come to. */
export const PassengerBanner = ({ alert, ...props }: PassengerBannerProps) => {
  const log = useNewestRef(useAnalyticsScreenContext().log);

  // Logs once when the banner appears and again only if alert changes. The log function is read
  // through a ref, so that a new function from the tracking context doesn't count the same banner
  // twice.
  useEffect(() => {
    log.current({
      event: AnalyticsEvent.BottomSheet,
      category: "passenger",
      action: AnalyticsAction.Show,
      otherParams: { [AnalyticsParam.Alert]: alert },
    });
  }, [log, alert]);

  return <Banner {...props} style={styles.banner} />;
};

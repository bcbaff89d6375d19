/*
 * Shows the airline's booking pages for the selected cart in a web view, with a loading overlay
 * until their address is known and an error view with a retry once something has failed. Messages
 * from the pages go to the hook that adds the reported booking, navigation changes to a handler
 * that watches for the failed hand-off.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import type { WebPageHandle, WebPageState } from "@/services/platform/webPage";
import { useAppSelector } from "@/state/hooks";
import { ErrorView } from "@/ui/components/ErrorView";
import { LoadingOverlay } from "@/ui/components/LoadingOverlay";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import { useBookingPage } from "./useBookingPage";
import { useReportedBooking } from "./useReportedBooking";

/** Where the website ends up when it couldn't take the cart over. */
const FAILED_HAND_OFF = "/qma/error?code=500&cause=%5Bobject%20Object%5D";

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  loading: { flex: 1, width: "100%" },
});

/** The airline's booking pages, where the cart is paid. */
export const LegacyBookWebviewScreen = () => {
  const cart = useAppSelector((state) => selectFlightSearchSelectedData(state).cart);
  const webView = useRef<WebPageHandle>(null);
  // A ref, because the change must count at once for the next navigation event and needs no new
  // rendering.
  const hasGoneBack = useRef(false);
  const { page, hasFailed, giveUp, retry } = useBookingPage(cart?.id ?? "");
  const addReportedBooking = useReportedBooking(cart?.id ?? "");

  useEffect(() => trackFeatureUse(EventCategory.BOOKING_BOOK, EventAction.START), []);

  const leaveErrorPage = (state: WebPageState) => {
    if (state.loading || !state.url.endsWith(FAILED_HAND_OFF)) return;
    logError({
      functionName: "BookScreen>onNavigationStateChange",
      error: "Cart Deeplink to BAU failed, trying workaround",
      additionalInfo: { navigationState: JSON.stringify(state) },
    });
    // One step back is tried per mounted screen. A second error page, or one without history, ends
    // in the error view instead of a loop.
    if (hasGoneBack.current || !state.canGoBack) return giveUp();
    hasGoneBack.current = true;
    webView.current?.goBack();
  };

  // Giving up leaves the page set, so the failure has to be looked at first.
  if (hasFailed) return <ErrorView onTryAgain={retry} />;
  return (
    <View style={styles.screen}>
      {page ? (
        <WebWrapperComponent
          {...page}
          webViewRef={webView}
          onMessage={addReportedBooking}
          onNavigationStateChange={leaveErrorPage}
        />
      ) : (
        <LoadingOverlay loading style={styles.loading} />
      )}
    </View>
  );
};

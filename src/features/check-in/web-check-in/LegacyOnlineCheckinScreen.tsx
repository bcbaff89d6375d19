import { useEffect, useRef } from "react";
import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { fetchBookings, fetchChangedBookings } from "@/features/bookings";
import type { StackScreen } from "@/navigation/routeNames";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { logDebugInfo } from "@/services/platform/logging";
import { requestCameraPermission } from "@/services/platform/permissions";
import type { WebPageHandle } from "@/services/platform/webPage";
import { useAppDispatch } from "@/state/hooks";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { bridgeScript, createCameraAnswer, isFunctionName } from "./pageBridge";
import { useCheckInPage } from "./useCheckInPage";
import { useCheckInResult } from "./useCheckInResult";

interface LegacyOnlineCheckinProps {
  route: Pick<AppRoute<typeof StackScreen.LegacyOnlineCheckin>, "params">;
}

/** Check-in on the airline's own web page. */
export const LegacyOnlineCheckinScreen = ({ route }: LegacyOnlineCheckinProps) => {
  const { bookingRef } = route.params;
  const dispatch = useAppDispatch();
  const webView = useRef<WebPageHandle>(null);
  const hasResult = useRef(false);
  const page = useCheckInPage(bookingRef);
  const takeResult = useCheckInResult({ bookingRef, alphaNumericRef: page?.alphaNumericRef });

  useEffect(() => {
    trackFeatureUse(EventCategory.OCI, EventAction.START);
    return () => {
      if (!hasResult.current) trackFeatureUse(EventCategory.OCI, EventAction.CANCELLED);
      void dispatch(fetchChangedBookings());
    };
  }, [dispatch]);

  useEffect(() => {
    if (page) void logDebugInfo("check in link");
  }, [page]);

  const answerCameraRequest = async (functionName: unknown) => {
    if (!isFunctionName(functionName)) return;
    const isAllowed = await requestCameraPermission();
    webView.current?.injectJavaScript(createCameraAnswer(functionName, isAllowed));
  };

  const hear = (message: string) => {
    const content = parseJson(message);
    if (content === undefined) return;
    if (isRecord(content) && content.functionName) {
      void answerCameraRequest(content.functionName);
      return;
    }
    hasResult.current = true;
    trackFeatureUse(EventCategory.OCI, EventAction.COMPLETE);
    void takeResult(message);
  };

  /** What is missing comes with the configuration or with the booking. */
  const lookAgain = () => {
    void fetchRemoteConfigValues();
    void dispatch(fetchBookings());
  };

  return page ? (
    <WebWrapperComponent
      uri={page.address}
      webViewRef={webView}
      injectedScript={bridgeScript}
      onMessage={hear}
      allowsInlineMediaPlayback
    />
  ) : (
    <ErrorView onTryAgain={lookAgain} />
  );
};

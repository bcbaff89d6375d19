/*
 * Shows the airline's check-in page and joins three hooks around it. useCheckInPage finds the
 * address; usePageBridge answers the page's camera requests and hands its other messages to
 * useCheckInResult, which stores the passes and navigates on. As long as there is no address, an
 * error view with a retry stands in its place.
 */
import { useEffect, useRef } from "react";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { fetchBookings, fetchChangedBookings } from "@/features/bookings";
import type { StackScreen } from "@/navigation/routeNames";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { logDebugInfo } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useCheckInPage } from "./useCheckInPage";
import { useCheckInResult } from "./useCheckInResult";
import { usePageBridge } from "./usePageBridge";

interface LegacyOnlineCheckinProps {
  route: Pick<AppRoute<typeof StackScreen.LegacyOnlineCheckin>, "params">;
}

/** Check-in on the airline's own web page. */
export const LegacyOnlineCheckinScreen = ({ route }: LegacyOnlineCheckinProps) => {
  const { bookingRef } = route.params;
  const dispatch = useAppDispatch();
  // A ref and not state, because the cleanup below is created at mount and would still see the
  // first value of a state.
  const hasResult = useRef(false);
  const page = useCheckInPage(bookingRef);
  const takeResult = useCheckInResult({ bookingRef, alphaNumericRef: page?.alphaNumericRef });
  const bridge = usePageBridge((message) => {
    // Set before the message is read, so a result that can't be used counts as complete and not as
    // cancelled.
    hasResult.current = true;
    trackFeatureUse(EventCategory.OCI, EventAction.COMPLETE);
    void takeResult(message);
  });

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

  /** What is missing comes with the configuration or with the booking. */
  const lookAgain = () => {
    // Neither fetch is awaited: the page appears by a new render once an address can be built.
    void fetchRemoteConfigValues();
    void dispatch(fetchBookings());
  };

  return page ? (
    <WebWrapperComponent {...bridge} uri={page.address} allowsInlineMediaPlayback />
  ) : (
    <ErrorView onTryAgain={lookAgain} />
  );
};

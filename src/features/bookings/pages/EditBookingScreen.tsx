/*
 * Opens the web page given in the route inside the app and records once that the feature was
 * started.
 */
import { useEffect } from "react";
import type { StackScreen } from "@/navigation/routeNames";
import { EventAction, EventCategory, trackFeatureUse } from "@/services/platform/analytics";
import { getScheme } from "@/services/platform/links";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import type { AppRoute } from "@/ui/navigation/RouteParams";

interface EditBookingScreenProps {
  route: AppRoute<typeof StackScreen.EditBooking>;
}

/** The website's page for changing a booking. */
export const EditBookingScreen = ({ route }: EditBookingScreenProps) => {
  const { url } = route.params;

  // The empty list keeps this to one run per mount, even if the url changes.
  useEffect(() => trackFeatureUse(EventCategory.BOOKING_ADDON, EventAction.START), []);

  // Addresses with any other scheme, such as "file", show the error view and never reach the web
  // view.
  return ["http", "https"].includes(getScheme(url)) ? (
    <WebWrapperComponent uri={url} disableBottomMargin />
  ) : (
    <ErrorView />
  );
};

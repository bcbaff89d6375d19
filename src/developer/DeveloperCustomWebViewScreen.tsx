/*
 * Shows the page whose title and address come with the route. The address is trimmed and gets the
 * current language in place of a placeholder. Messages that arrive over the bridge appear in a
 * dialog.
 */
import { useLayoutEffect } from "react";
import { usePageBridge } from "@/features/check-in/shared";
import { getCurrentLanguage } from "@/i18n/languages";
import type { StackScreen } from "@/navigation/routeNames";
import { showDialog } from "@/services/platform/dialog";
import { getScheme } from "@/services/platform/links";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

interface CustomWebViewProps {
  route: Pick<AppRoute<typeof StackScreen.DeveloperCustomWebViewScreen>, "params">;
}

const showMessage = (message: string) => showDialog({ title: "Message from webview", message });

/** Any web page, with what the airline's check-in page gets from the app. */
export const DeveloperCustomWebViewScreen = ({ route }: CustomWebViewProps) => {
  const { title, url } = route.params;
  const navigation = useAppNavigation();
  const bridge = usePageBridge(showMessage);
  // Without the g flag just the first <market> or <lang> is replaced.
  const address = url.trim().replace(/<(market|lang)>/, getCurrentLanguage());

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Anything but a web address ends in the error view. uri follows the spread so that nothing in
  // bridge can replace it.
  return ["http", "https"].includes(getScheme(address)) ? (
    <WebWrapperComponent {...bridge} uri={address} disableBottomMargin />
  ) : (
    <ErrorView />
  );
};

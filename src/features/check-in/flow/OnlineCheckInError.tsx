/*
 * Shows a refused check-in with the title and subtitle given by the caller, and offers one button
 * that goes back. There is no way to try again here, unlike in the failure view of
 * OciInitialStatusScreen.
 */
import { StyleSheet } from "react-native";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { Tokens } from "@/ui/design-system/tokens";
import OnlineCheckInNeutral from "@/ui/illustrations/OnlineCheckInNeutral";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { AlertInfoModal } from "../result/AlertInfoModal";
import { AlertInfoModalDefaultStickyBottom } from "../result/AlertInfoModalDefaultStickyBottom";
import type { BusinessErrorContent } from "./translateMessageCodeError";

const styles = StyleSheet.create({ content: { paddingHorizontal: Tokens.spacing.gapL } });

/** Tells why nobody can check in here. */
export const OnlineCheckInError = ({ title, subtitle }: BusinessErrorContent) => {
  // Going back from here leaves the check-in, because the status screen that shows this error is
  // the first in its stack.
  const { goBack } = useAppNavigation();

  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIError}>
      <AlertInfoModal
        top={<OnlineCheckInNeutral />}
        title={title}
        subtitle={subtitle}
        stickyBottom={<AlertInfoModalDefaultStickyBottom type="primary" onPress={goBack} />}
        stickyBottomAnimationType="none"
        style={styles.content}
      />
    </RouteAwareIdentityProvider>
  );
};

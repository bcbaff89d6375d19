import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useUpdatePushRegistration } from "@/features/inbox";
import { useInitializeCurrency } from "@/i18n/money/useInitializeCurrency";
import { useNumberFormatSettings } from "@/i18n/money/useNumberFormatSettings";
import { ModalScreen } from "@/navigation/routeNames";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { useTheme } from "@/ui/design-system/theme";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { screensReady } from "./appLinks";
import { loadUserCentrics } from "./loadUserCentrics";
import { runInitialisation } from "./runInitialisation";
import { useForceUpdate, useNotifyUpdate } from "./update";
import { useMonthMatrix } from "./useMonthMatrix";
import { useScreensAhead } from "./useScreensAhead";

let hasStarted = false;

const evaluateTracking = async () => {
  await store.dispatch(asyncSystemActions.checkShouldTrackUser());
};

/**
 * Draws nothing. Keeps what the device says about numbers, money and weeks, and starts what has to run
 * once, after the start-up process.
 */
export const Init = ({ isStartupCompleted }: { isStartupCompleted: boolean }) => {
  const navigation = useAppNavigation();
  const { theme } = useTheme();
  const { shouldForceUpdate } = useForceUpdate();
  const notifyUpdate = useNewestRef(useNotifyUpdate(shouldForceUpdate).triggerNotification);
  useNumberFormatSettings();
  useMonthMatrix();
  useInitializeCurrency();
  useUpdatePushRegistration();
  useScreensAhead(isStartupCompleted);

  useEffect(() => {
    if (!isStartupCompleted || hasStarted) return;
    hasStarted = true;
    const { asked } = store.getState().notifications;
    const followFirstDecision = async () => {
      await evaluateTracking();
      if (!asked) navigation.navigate(ModalScreen.PushNotifications);
    };
    void runInitialisation(() =>
      loadUserCentrics(followFirstDecision, () => notifyUpdate.current(), theme),
    );
    screensReady.settle();
  }, [isStartupCompleted, navigation, notifyUpdate, theme]);

  return null;
};

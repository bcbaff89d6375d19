import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useInitializeCurrency } from "@/i18n/money/useInitializeCurrency";
import { useNumberFormatSettings } from "@/i18n/money/useNumberFormatSettings";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { useTheme } from "@/ui/design-system/theme";
import { screensReady } from "./appLinks";
import { loadUserCentrics } from "./loadUserCentrics";
import { runInitialisation } from "./runInitialisation";
import { useForceUpdate, useNotifyUpdate } from "./update";
import { useBoardingPassesAhead } from "./useBoardingPassesAhead";
import { useMonthMatrix } from "./useMonthMatrix";

let hasStarted = false;

const evaluateTracking = async () => {
  await store.dispatch(asyncSystemActions.checkShouldTrackUser());
};

/**
 * Draws nothing. Keeps what the device says about numbers, money and weeks, and starts what has to run
 * once, after the start-up process.
 */
export const Init = ({ isStartupCompleted = false }: { isStartupCompleted?: boolean }) => {
  const { theme } = useTheme();
  const { shouldForceUpdate } = useForceUpdate();
  const notifyUpdate = useNewestRef(useNotifyUpdate(shouldForceUpdate).triggerNotification);
  useNumberFormatSettings();
  useMonthMatrix();
  useInitializeCurrency();
  useBoardingPassesAhead(isStartupCompleted);

  useEffect(() => {
    if (!isStartupCompleted || hasStarted) return;
    hasStarted = true;
    void runInitialisation(() =>
      loadUserCentrics(evaluateTracking, () => notifyUpdate.current(), theme),
    );
    screensReady.settle();
  }, [isStartupCompleted, notifyUpdate, theme]);

  return null;
};

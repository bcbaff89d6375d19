/*
 * Holds what runs beside the screens: hosts for sheets, banners and consent, and hooks wrapped as
 * components that draw nothing. Each hook gets a boundary of its own and learns through
 * `isStartupCompleted` whether the start-up is over. The one-time work waits for that flag, then
 * starts the initialisation and at once reports the screens as ready.
 */
import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { useUpdatePushRegistration } from "@/features/inbox";
import { askAboutHandedOverCarts } from "@/features/purchase";
import { useInitializeCurrency } from "@/i18n/money/useInitializeCurrency";
import { useNumberFormatSettings } from "@/i18n/money/useNumberFormatSettings";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { store } from "@/state/store";
import { SheetHost } from "@/ui/components/BottomSheet";
import { ConsentLayer } from "@/ui/components/consent";
import { BackgroundBoundary } from "@/ui/components/DrawingBoundary";
import { useTheme } from "@/ui/design-system/theme";
import { screensReady } from "./appLinks";
import { loadUserCentrics } from "./loadUserCentrics";
import { NotificationBanner } from "./overlays/NotificationBanner";
import { runInitialisation } from "./runInitialisation";
import { runStep } from "./runStep";
import { useForceUpdate, useNotifyUpdate } from "./update";
import { consentSettled, useNotificationQuestion } from "./useNotificationQuestion";
import { useScreensAhead } from "./useScreensAhead";

interface InitProps {
  isStartupCompleted: boolean;
}

/**
 * Kept outside the component, so that mounting `Init` again in the same process doesn't repeat the
 * work.
 */
let hasStarted = false;

/** Starts what has to run once, after the start-up process. */
const useInitialisation = (isStartupCompleted: boolean) => {
  const { theme } = useTheme();
  const { shouldForceUpdate } = useForceUpdate();
  // The effect's callback runs much later than the render that made it; the ref lets it call the
  // newest function without making the effect depend on it.
  const notifyUpdate = useNewestRef(useNotifyUpdate(shouldForceUpdate).triggerNotification);

  useEffect(() => {
    // A new theme runs the effect again, and the flag stops it there.
    if (!isStartupCompleted || hasStarted) return;
    hasStarted = true;
    // Handed on to `loadUserCentrics`, which decides when it is called. Consent is settled before
    // the update notice and the question about carts.
    const followDecision = () => {
      consentSettled.settle();
      notifyUpdate.current();
      void runStep("askAboutHandedOverCarts", () => store.dispatch(askAboutHandedOverCarts()));
    };
    void runInitialisation(() => loadUserCentrics(followDecision, theme));
    // Doesn't wait for the initialisation above, whose promise is left to itself; links that wait
    // for the screens can go on meanwhile.
    screensReady.settle();
  }, [isStartupCompleted, notifyUpdate, theme]);
};

interface TaskProps extends InitProps {
  useTask: (isStartupCompleted: boolean) => void;
}

/**
 * Gives a hook a component to live in, so its state redraws nothing else. `useTask` must stay the
 * same function between renders, or React's order of hooks breaks.
 */
const Task = ({ useTask, isStartupCompleted }: TaskProps) => {
  useTask(isStartupCompleted);
  return null;
};

/** One that fails leaves the others running. */
const BackgroundTask = (props: TaskProps) => (
  <BackgroundBoundary>
    <Task {...props} />
  </BackgroundBoundary>
);

/**
 * What lies over the screens when something calls for it. Beside that, it keeps what the device says
 * about numbers, money and weeks, and all else that no screen does.
 */
export const Init = (props: InitProps) => (
  <>
    <SheetHost />
    <BackgroundBoundary>
      <NotificationBanner />
    </BackgroundBoundary>
    <BackgroundBoundary>
      <ConsentLayer />
    </BackgroundBoundary>
    <BackgroundTask {...props} useTask={useNumberFormatSettings} />
    <BackgroundTask {...props} useTask={useFirstDayOfWeek} />
    <BackgroundTask {...props} useTask={useInitializeCurrency} />
    <BackgroundTask {...props} useTask={useUpdatePushRegistration} />
    <BackgroundTask {...props} useTask={useScreensAhead} />
    <BackgroundTask {...props} useTask={useNotificationQuestion} />
    <BackgroundTask {...props} useTask={useInitialisation} />
  </>
);

import { useEffect } from "react";
import { createSignal } from "@/common/createSignal";
import { ModalScreen } from "@/navigation/routeNames";
import { store } from "@/state/store";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Settles in each start once the passenger has decided about consent, be it now or earlier. */
export const consentSettled = createSignal();

/**
 * Asks whether messages may come until there is an answer: at each start, and when Android builds the app's
 * views anew.
 */
export const useNotificationQuestion = () => {
  const { navigate } = useAppNavigation();

  useEffect(() => {
    let isCurrent = true;
    void consentSettled.promise.then(() => {
      const { asked } = store.getState().notifications;
      if (isCurrent && !asked) navigate(ModalScreen.PushNotifications);
    });
    return () => {
      isCurrent = false;
    };
  }, [navigate]);
};

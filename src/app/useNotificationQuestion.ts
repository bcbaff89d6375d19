import { useEffect } from "react";
import { createSignal } from "@/common/createSignal";
import { ModalScreen } from "@/navigation/routeNames";
import { store } from "@/state/store";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { stateReached } from "./stateReached";

/** Settles in each start once the passenger has decided about consent, be it now or earlier. */
export const consentSettled = createSignal();

/** A link closes whatever is open above the tabs, then shows its trip. */
const linkFollowed = () => stateReached(({ ui }) => !ui.loadingPopUp.visible);

/**
 * Asks whether messages may come until there is an answer: at each start, and when Android builds the app's
 * views anew. Whatever is open above the tabs is in use, and the question waits for its end.
 */
export const useNotificationQuestion = () => {
  useEffect(() => {
    let isCurrent = true;
    let stopWaiting = () => {};
    const ask = () => {
      if (navigationRef.getRootState()?.index !== 0) return;
      stopWaiting();
      navigate(ModalScreen.PushNotifications);
    };
    void consentSettled.promise.then(linkFollowed).then(() => {
      if (!isCurrent || store.getState().notifications.asked) return;
      stopWaiting = navigationRef.addListener("state", ask);
      ask();
    });
    return () => {
      isCurrent = false;
      stopWaiting();
    };
  }, []);
};

/*
 * Decides when closing has to be confirmed and words the question. The name of the surrounding
 * modal picks the case, the finished flags come from the ui slice, and usePreventClose gets the
 * condition together with the function that builds the alert.
 */
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { ModalScreen } from "@/navigation/routeNames";
import { isIOS } from "@/services/platform/platform";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { usePreventClose } from "@/ui/navigation/usePreventClose";
import { useWithModalSubroutes } from "@/ui/navigation/useWithModalSubroutes";

const platform = isIOS ? "ios" : "android";

/** Asks before unfinished data are given up, in the check-in and in its form for personal data. */
export const usePreventCloseOnlineCheckin = () => {
  const { t } = useTranslation("general");
  const dispatch = useAppDispatch();
  const finished = useAppSelector(({ ui }) => ui.preventCloseStates);
  const { modalRouteName, subRoutes } = useWithModalSubroutes();

  const isPersonalData = modalRouteName === ModalScreen.AddPersonalDataModal;
  const isUnfinishedCheckIn =
    modalRouteName === ModalScreen.OnlineCheckIn &&
    !finished.finishedOnlineCheckin &&
    subRoutes.length > 1;
  // On a route that is neither of the two modals this is false, so nothing is asked there.
  const isGuardOn = isPersonalData ? !finished.finishedAddPersonalData : isUnfinishedCheckIn;

  usePreventClose(isGuardOn, (leave) => {
    const [flow, leaving] = isPersonalData
      ? ["add_personal_data", "discard"]
      : ["online_checkin", "leave"];
    // On iOS the check-in's title has the key online_checkin_prevent_close_ios_title.
    const translate = (text: string) => t(`${flow}_prevent_close_${platform}_${text}`);
    return {
      title: translate("title"),
      message: translate("message"),
      buttons: [
        { text: translate(`${leaving}_button_text`), style: "destructive", onPress: leave },
        { text: translate("continue_button_text"), style: "cancel" },
      ],
    };
  });

  // The flags outlive the screen in the store, so both are set back at unmount. As dispatch stays
  // the same, the cleanup doesn't run between renders.
  useEffect(
    () => () => {
      dispatch(uiSlice.actions.setFinishedAddPersonalData(false));
      dispatch(uiSlice.actions.setFinishedOnlineCheckin(false));
    },
    [dispatch],
  );
};

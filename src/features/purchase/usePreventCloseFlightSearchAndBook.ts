import type { TFunction } from "i18next";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { addSpacesBetween } from "@/common/texts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { LeaveQuestion } from "@/services/platform/dialog";
import { isIOS } from "@/services/platform/platform";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { usePreventClose } from "@/ui/navigation/usePreventClose";
import { useWithModalSubroutes } from "@/ui/navigation/useWithModalSubroutes";

const firstScreens = { [ModalScreen.FlightSearchAndBook]: StackScreen.FlightSearchOrigin };

/** The steps that ask in words of their own; all others speak of the search. */
const textGroups: Partial<Record<string, string>> = {
  [StackScreen.FlightBookPassengerDetails]: "passengerDetails",
  [StackScreen.FlightBookBillingContact]: "billingContact",
  [StackScreen.FlightBookPaymentSelection]: "paymentSelection",
  [StackScreen.FlightBookBookingOverview]: "bookingOverview",
  [StackScreen.FlightBookBookingConfirmation]: "bookingConfirmation",
};

const getTexts = (t: TFunction, screen: string | null) => {
  const group = textGroups[screen ?? ""];
  const platform = isIOS ? "ios" : "android";
  const translate = (text: string) =>
    group
      ? t(`translationBundle:${group}:cancelDialog:${text}`)
      : t(`general:flight_search_prevent_close_${platform}_${text}`);
  return {
    title: translate("title"),
    text: translate("text"),
    // The search has none on iOS.
    subline: isIOS && !group ? undefined : translate("subline"),
    stay: translate("continue"),
    leave: translate("cancel"),
  };
};

const createQuestion = (
  { title, text, subline, ...answers }: ReturnType<typeof getTexts>,
  { stay, leave }: { stay?: () => void; leave: () => void },
): LeaveQuestion => {
  const staying = { text: answers.stay, style: "cancel", onPress: stay } as const;
  const leaving = { text: answers.leave, style: "destructive", onPress: leave } as const;
  return isIOS
    ? { title: text, message: subline, buttons: [leaving, staying] }
    : { title, message: addSpacesBetween([text, subline]), buttons: [staying, leaving] };
};

interface CloseAnswers {
  /** The passenger stays. */
  onAbortClose?: () => void;
  /** The passenger leaves; called before the search closes. */
  onAcceptClose?: () => void;
}

/** Asks before a search that has gone beyond its first screen is given up. */
export const usePreventCloseFlightSearchAndBook = ({
  onAbortClose,
  onAcceptClose,
}: CloseAnswers = {}) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFinished = useAppSelector(({ ui }) => ui.preventCloseStates.finishedBooking);
  const { subRoutes, currentSubRouteName } = useWithModalSubroutes(firstScreens);

  usePreventClose(!isFinished && subRoutes.length > 1, (close) =>
    createQuestion(getTexts(t, currentSubRouteName), {
      stay: onAbortClose,
      leave: () => {
        onAcceptClose?.();
        close();
      },
    }),
  );

  useEffect(() => {
    const askAgain = () => {
      dispatch(uiSlice.actions.setFinishedBooking(false));
    };
    // An app link marks the booking as finished also while no search is open.
    askAgain();
    return askAgain;
  }, [dispatch]);
};

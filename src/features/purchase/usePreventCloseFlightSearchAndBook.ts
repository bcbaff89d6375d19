import type { TFunction } from "i18next";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { addSpacesBetween } from "@/common/texts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { LeaveQuestion } from "@/services/platform/dialog";
import { isIOS } from "@/services/platform/platform";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import type { PreventCloseStates } from "@/state/ui/UiState";
import { uiSlice } from "@/state/ui/uiSlice";
import { usePreventClose } from "@/ui/navigation/usePreventClose";
import { useWithModalSubroutes } from "@/ui/navigation/useWithModalSubroutes";

const {
  setFinishedBooking,
  setFinishedAddPassengerDetails,
  setFinishedAddBillingContact,
  setFinishedAddSepaDetails,
} = uiSlice.actions;

const flagSetters = [
  setFinishedBooking,
  setFinishedAddPassengerDetails,
  setFinishedAddBillingContact,
  setFinishedAddSepaDetails,
];

const firstScreens = { [ModalScreen.FlightSearchAndBook]: StackScreen.FlightSearchOrigin };

/** The forms over the purchase, with the flag that says that there is nothing left to lose. */
const forms = new Map<string, keyof PreventCloseStates>([
  [ModalScreen.AddPassengerDetailsModal, "finishedAddPassengerDetails"],
  [ModalScreen.AddBillingContactModal, "finishedAddBillingContact"],
  [ModalScreen.AddSEPADetailsModal, "finishedAddSepaDetails"],
]);

/** The screens that ask in words of their own; all others speak of the search. */
const textGroups: Partial<Record<string, string>> = {
  [ModalScreen.AddPassengerDetailsModal]: "addPassengerDetails",
  [ModalScreen.AddBillingContactModal]: "addBillingContact",
  [ModalScreen.AddSEPADetailsModal]: "paymentSelection:sepaDetails",
  [StackScreen.FlightBookPassengerDetails]: "passengerDetails",
  [StackScreen.FlightBookBillingContact]: "billingContact",
  [StackScreen.FlightBookPaymentSelection]: "paymentSelection",
  [StackScreen.FlightBookBookingOverview]: "bookingOverview",
  [StackScreen.FlightBookBookingConfirmation]: "bookingConfirmation",
};

const getTexts = (t: TFunction, screen: string) => {
  const group = textGroups[screen];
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

/**
 * Asks before a search that has gone beyond its first screen is given up, or what was entered in one
 * of the forms over its purchase.
 */
export const usePreventCloseFlightSearchAndBook = ({
  onAbortClose,
  onAcceptClose,
}: CloseAnswers = {}) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const finished = useAppSelector(({ ui }) => ui.preventCloseStates);
  const { modalRouteName, subRoutes, currentSubRouteName } = useWithModalSubroutes(firstScreens);

  const formFlag = forms.get(modalRouteName);
  const hasSomethingToLose = formFlag ? !finished[formFlag] : subRoutes.length > 1;

  usePreventClose(
    !finished.finishedBooking && hasSomethingToLose,
    (leave) =>
      createQuestion(getTexts(t, currentSubRouteName ?? modalRouteName), {
        stay: onAbortClose,
        leave,
      }),
    // Behind the open question the booking pages may have sold the cart.
    finished.finishedBooking ? undefined : onAcceptClose,
  );

  useEffect(() => {
    const askAgain = () => {
      for (const askAgainAfter of flagSetters) dispatch(askAgainAfter(false));
    };
    // An app link marks the booking as finished also while no search is open.
    askAgain();
    return askAgain;
  }, [dispatch]);
};

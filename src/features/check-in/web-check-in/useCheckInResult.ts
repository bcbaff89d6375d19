import { useTranslation } from "react-i18next";
import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";
import { addBoardingPasses, readBoardingPassPassengers } from "@/features/boarding-passes";
import { takeOwnPassengers, useBooking } from "@/features/bookings/shared";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { logDebugInfo, logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

interface References {
  bookingRef: string;
  alphaNumericRef?: string;
}

/** The list of passengers in a page's result, whose JSON may itself be wrapped as a JSON text. */
const deepParseJson = (text: string): unknown[] => {
  let content: unknown = text;
  while (typeof content === "string") content = parseJson(content);
  if (isRecord(content) && Array.isArray(content.checkinData)) return content.checkinData;
  throw new Error("The page's result has no list of passengers");
};

/** Takes what the check-in page hands over at its end, and leads on to the booking and its passes. */
export const useCheckInResult = ({ bookingRef, alphaNumericRef }: References) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const booking = useBooking(bookingRef);

  const storePasses = async (result: string): Promise<{ hasPasses: boolean }> => {
    const entries = deepParseJson(result);
    void logDebugInfo("got passenger data from online check in as JSON : ");
    const received = readBoardingPassPassengers(entries) ?? [];
    const passengers = booking ? takeOwnPassengers(booking, received) : received;
    // All at once: passengers of one name are told apart by standing in one answer.
    await dispatch(addBoardingPasses(passengers)).unwrap();
    return { hasPasses: passengers.some(({ passes }) => passes?.length) };
  };

  const showBooking = () =>
    navigate(TabScreen.TRAVEL, {
      screen: StackScreen.BookingOverviewDetails,
      params: { bookingRef },
      initial: false,
    });

  return async (result: string): Promise<void> => {
    try {
      const { hasPasses } = await storePasses(result);
      showBooking();
      if (hasPasses) {
        navigate(ModalScreen.BoardingPasses, { bookingRef: alphaNumericRef });
      } else {
        const message = {
          title: t("general:online_checkin_successful"),
          messages: [t("general:online_checkin_no_pass_message1")],
        };
        navigate(ModalScreen.GeneralMessage, { message });
      }
    } catch (error) {
      logError({ functionName: "useCheckInResult", error });
    }
  };
};

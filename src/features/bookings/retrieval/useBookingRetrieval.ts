/*
 * Sends the valid form to the booking search and acts on the outcome. A current booking leads to
 * the Travel tab, one that is over to the flight history, and a failure either stays in the form
 * or opens the tour operator wizard. Navigation depends on the form still being in front when the
 * answer arrives; storing the outcome does not.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { loadInboxMessages } from "@/features/inbox/shared";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { fetchBooking } from "../fetchBooking";
import { logBookingFailure } from "../loading/logBookingFailure";
import { BookingLoadErrorMessage } from "../records/BookingLoadError";
import type { BookingFormFields } from "./bookingFormSchema";
import {
  getRelevantTourOperatorCode,
  NO_TOUR_OPERATOR,
  type TourOperatorOption,
} from "./selectTourOperators";
import type { RetrievalFailure } from "./useFailureText";

/** New each time: a navigator follows the same object only once. */
const createHistoryTarget = () => ({
  screen: TabScreen.MORE,
  params: { screen: StackScreen.FlightHistory, initial: false },
});

/**
 * Searches a booking and leads on from there. The failure is that of the form's own last attempt:
 * the store's error also changes with refreshes.
 */
export const useBookingRetrieval = (tourOperators: readonly TourOperatorOption[]) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [failure, setFailure] = useState<RetrievalFailure>();

  // The code is empty for an entry without one and undefined for a place outside the list. The
  // wizard can't work without it, so this is logged instead.
  const openWizard = (form: BookingFormFields, tourOperator: string | undefined) => {
    if (!tourOperator) {
      logError({ functionName: "onSubmit", error: "TourOperator not found" });
      return;
    }
    navigation.navigate(ModalScreen.AddTourOperatorBooking, {
      tourOperator,
      bookingRef: form.bookingRef.value,
      departureDate: form.deptDate.value,
      lastName: form.lastName.value,
    });
  };

  const retrieve = async (form: BookingFormFields) => {
    // Takes the old message away while the new search runs.
    setFailure(undefined);
    const chosenOperator = form.tourOperator.value;
    // Turns the place in the list, such as "3", into the code the booking service knows.
    const tourOperator = getRelevantTourOperatorCode(tourOperators, chosenOperator);
    const outcome = await dispatch(
      fetchBooking({ ...form, tourOperator: { value: tourOperator } }),
    );
    // Whoever has closed the form meanwhile stays where they are.
    const isOpen = navigation.isFocused();

    if (fetchBooking.fulfilled.match(outcome)) {
      // A search can succeed without a payload: the trip is long over and went into the history.
      const isCurrent = outcome.payload !== undefined;
      if (isOpen) {
        const target = isCurrent ? { screen: TabScreen.TRAVEL } : createHistoryTarget();
        navigation.popTo(StackScreen.TabNavigation, target);
      }
      // Not tied to isOpen: the banner and the inbox messages also follow when the form was closed
      // meanwhile.
      if (isCurrent) {
        void dispatch(loadInboxMessages());
        const message = t("general:msg_booking_added");
        dispatch(uiSlice.actions.queueBannerNotification({ message }));
      }
      return;
    }

    // A rejection that carries no payload counts as a server error.
    const { message = BookingLoadErrorMessage.SERVER_ERROR } = outcome.payload ?? {};
    setFailure({ bookingRef: form.bookingRef.value, message });
    const isStored = message === BookingLoadErrorMessage.DUPLICATED_BOOKING;
    // Without an operator there is nothing to describe in a wizard, and a stored booking needs
    // none, so both are only logged.
    if (!chosenOperator || chosenOperator === NO_TOUR_OPERATOR || isStored) {
      logBookingFailure("onSubmit", outcome.payload ?? outcome.error);
    } else if (isOpen) {
      openWizard(form, tourOperator);
    }
  };

  return { failure, retrieve };
};

/*
 * Asks whether the trip's data are correct and sends them off on "Yes". The dispatched
 * createServiceBooking decides what follows: a rejection is shown as an alert and logged while the
 * page stays open, a success leads to the Travel tab. "No" goes back through onBack.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { createServiceBooking } from "../createServiceBooking";
import { logBookingFailure } from "../loading/logBookingFailure";
import { BookingLoadErrorMessage } from "../records/BookingLoadError";
import type { ServiceBooking } from "../records/ServiceBooking";

interface ConfirmationProps {
  serviceBooking: ServiceBooking;
  onBack: () => void;
}

export const Confirmation = ({ serviceBooking, onBack }: ConfirmationProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // Comes from the store and so covers a single fetch started elsewhere too. It blocks "No", while
  // the local flag below drives the spinner of "Yes".
  const isFetching = useAppSelector(({ bookings }) => bookings.isFetchingSingle);
  const [isSubmitting, setIsSubmitting] = useState(false);

  const submit = async () => {
    setIsSubmitting(true);
    // Dispatching a thunk resolves even when it was rejected, so the loading state ends either way
    // and the outcome has to be examined below.
    const outcome = await dispatch(createServiceBooking(serviceBooking));
    setIsSubmitting(false);

    if (createServiceBooking.rejected.match(outcome)) {
      const title = t("general:err_error_generic_header");
      const { DUPLICATED_BOOKING, SERVER_ERROR } = BookingLoadErrorMessage;
      // The payload exists only if the thunk rejected with a value. Without one, or with a message
      // other than the duplicate, the user reads the server error text.
      const isStored = outcome.payload?.message === DUPLICATED_BOOKING;
      const message = t(`general:${isStored ? DUPLICATED_BOOKING : SERVER_ERROR}`);
      dispatch(uiSlice.actions.postAlert({ title, message }));
      logBookingFailure("createServiceBooking", outcome.payload ?? outcome.error);
    } else if (navigation.isFocused()) {
      // Reached only while this screen is in front, so someone who left during the request isn't
      // pulled over to the Travel tab.
      navigation.popTo(StackScreen.TabNavigation, { screen: TabScreen.TRAVEL });
    }
  };

  return (
    <>
      <Text>{t("general:tour_operator_correct_data")}</Text>
      <Spacer size="gapXxl" />
      <ButtonWithClickLogging
        type="primary"
        name={ButtonName.TOUR_OPERATOR_SUBMIT}
        label={t("general:yes")}
        isLoading={isSubmitting}
        onPress={submit}
        identityTag="yes"
      />
      <Spacer />
      <ButtonWithClickLogging
        name={ButtonName.TOUR_OPERATOR_BACK}
        label={t("general:no")}
        disabled={isFetching}
        onPress={onBack}
        identityTag="no"
      />
    </>
  );
};

/*
 * Opens the modal for retrieving a booking, either through a button that logs its clicks or
 * through the bare hook for other controls.
 */
import { useTranslation } from "react-i18next";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/**
 * A hook, so it must be called while drawing; only the function it returns belongs in a press
 * handler.
 */
export const useAddBooking = () => {
  const { navigate } = useAppNavigation();
  return () => navigate(ModalScreen.BookingRetrieval);
};

export const AddBookingButton = ({ testID }: { testID?: string }) => {
  const { t } = useTranslation();

  return (
    <ButtonWithClickLogging
      name={ButtonName.ADD_BOOKING_MANUALLY}
      label={t("add_booking_manually")}
      identityTag="add_booking_manually"
      onPress={useAddBooking()}
      testID={testID}
    />
  );
};

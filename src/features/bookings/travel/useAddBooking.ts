/*
 * Gives a callback that opens the modal for retrieving a booking, without any params.
 */
import { ModalScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

export const useAddBooking = () => {
  const { navigate } = useAppNavigation();
  return () => navigate(ModalScreen.BookingRetrieval);
};

/*
 * Gives a handler that opens a booking's details, or undefined where the route is missing, so that
 * a caller can tell beforehand whether there is a way to them.
 */
import { useNavigationState } from "@react-navigation/native";
import { StackScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

const { BookingOverviewDetails } = StackScreen;

/** Gives nothing where the surrounding stack doesn't have the booking's details. */
export const useOpenBookingDetails = (bookingRef: string) => {
  const { navigate } = useAppNavigation();
  // Selects a boolean and not the route names themselves, so that this subscription causes a new
  // render only when the answer changes.
  const hasDetails = useNavigationState(({ routeNames }) =>
    routeNames.includes(BookingOverviewDetails),
  );
  return hasDetails ? () => navigate(BookingOverviewDetails, { bookingRef }) : undefined;
};

import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** The way to the booking in the Travel tab, whose list lies beneath it. */
export const useOpenBookingDetails = (bookingRef: string) => {
  const { navigate } = useAppNavigation();
  return () =>
    navigate(TabScreen.TRAVEL, {
      screen: StackScreen.BookingOverviewDetails,
      params: { bookingRef },
      initial: false,
    });
};

import { useLogTap } from "@/features/flight-search/shared";
import { StackScreen } from "@/navigation/routeNames";
import { AnalyticsParam } from "@/services/platform/analytics";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Gives the function that leads on to the purchase inside the app. */
export const useOpenPassengerDetails = (cartId: string) => {
  const navigation = useAppNavigation();
  const logTap = useLogTap();

  return () => {
    logTap("confirm_button", { [AnalyticsParam.CartId]: cartId });
    navigation.navigate(StackScreen.FlightBookPassengerDetails);
  };
};

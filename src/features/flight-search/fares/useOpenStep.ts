import type { StackScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

type Step = typeof StackScreen.FlightSearchResultInbound | typeof StackScreen.FlightSearchSummary;

/** Opens a later step of the search; nothing for one that the app doesn't have. */
export const useOpenStep = (step: Step) => {
  const navigation = useAppNavigation();
  const isThere = navigation.getState().routeNames.includes(step);
  return isThere ? () => navigation.navigate(step) : undefined;
};

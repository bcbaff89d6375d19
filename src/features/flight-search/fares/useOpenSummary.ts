import { StackScreen } from "@/navigation/routeNames";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { logError } from "@/services/platform/logging";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Opens the summary as a guest with an account; without one the summary says what is wrong. */
export const useOpenSummary = (functionName: string) => {
  const { isFocused, navigate } = useAppNavigation();
  return async () => {
    try {
      await ensureOAuthUser();
    } catch (error) {
      logError({ functionName, error });
    }
    // Whoever has gone back meanwhile isn't pulled along.
    if (isFocused()) navigate(StackScreen.FlightSearchSummary);
  };
};

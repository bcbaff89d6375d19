import { StackScreen } from "@/navigation/routeNames";
import { ensureOAuthUser } from "@/services/backend/guest-account/ensureOAuthUser";
import { logError } from "@/services/platform/logging";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useOpenStep } from "./useOpenStep";

/** Opens the summary as a guest with an account; without one the summary says what is wrong. */
export const useOpenSummary = (functionName: string) => {
  const { isFocused } = useAppNavigation();
  const open = useOpenStep(StackScreen.FlightSearchSummary);
  return (
    open &&
    (async () => {
      try {
        await ensureOAuthUser();
      } catch (error) {
        logError({ functionName, error });
      }
      // Whoever has gone back meanwhile isn't pulled along.
      if (isFocused()) open();
    })
  );
};

import { useEffect } from "react";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** Leads from a booking's screens back to the tab's list once the booking is gone. */
export const useReturnToList = (isGone: boolean): void => {
  const navigation = useAppNavigation();

  useEffect(() => {
    // Another screen of the booking may have done it already; asked again, the app would close
    // whatever page lies above the tabs.
    if (isGone && navigation.getState().index > 0) navigation.popToTop();
  }, [isGone, navigation]);
};

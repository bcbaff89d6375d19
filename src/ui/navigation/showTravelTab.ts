import type { Dispatch } from "@reduxjs/toolkit";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigationRef } from "./navigationRef";

/** Closes what is open above the tabs; an open purchase doesn't ask when it counts as finished. */
export const showTravelTab = async (dispatch: Dispatch): Promise<void> => {
  dispatch(uiSlice.actions.setFinishedBooking(true));
  await awaitStateUpdate();
  navigationRef.navigate(StackScreen.TabNavigation, { screen: TabScreen.TRAVEL }, { pop: true });
};

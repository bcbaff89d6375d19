import { apisSlice } from "@/features/apis";
import { boardingPassActions } from "@/features/boarding-passes";
import { bookingsSlice } from "@/features/bookings";
import { flightSearchSlice } from "@/features/flight-search";
import { inboxSlice, notificationSlice } from "@/features/inbox";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { uiSlice } from "@/state/ui/uiSlice";

/**
 * Everything but the flight search, of which only the carts go that a start would ask about. The bookings'
 * reset takes the flight history along.
 */
export const resetPersonalData = (): void => {
  for (const { id } of store.getState().flightSearch.handedOverCarts) {
    store.dispatch(flightSearchSlice.actions.forgetHandedOverCart(id));
  }
  store.dispatch(apisSlice.actions.reset());
  store.dispatch(boardingPassActions.reset());
  store.dispatch(bookingsSlice.actions.reset());
  store.dispatch(inboxSlice.actions.reset());
  store.dispatch(notificationSlice.actions.reset());
  store.dispatch(systemSlice.actions.reset());
  store.dispatch(uiSlice.actions.reset());
};

export const resetStores = (): void => {
  resetPersonalData();
  store.dispatch(flightSearchSlice.actions.reset());
};

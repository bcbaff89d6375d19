import { useStore } from "react-redux";
import { flightSearchSlice } from "@/features/flight-search";
import type { RootState } from "@/state/RootState";
import { useCartAndCheckout } from "../cart/useCartAndCheckout";
import { useAfterGoingBack } from "../useAfterGoingBack";

/** Deletes the cart behind a passenger who goes back, unless it is bought. */
export const useGiveUpCart = (cartId: string | undefined) => {
  const { getState, dispatch } = useStore<RootState>();
  const { deleteCartWithCheckoutGracefully } = useCartAndCheckout(cartId);

  useAfterGoingBack(() => {
    if (getState().ui.preventCloseStates.finishedBooking) return;
    void deleteCartWithCheckoutGracefully();
    // At once, as closing the search before the answer would delete it a second time.
    dispatch(flightSearchSlice.actions.resetCart());
  });
};

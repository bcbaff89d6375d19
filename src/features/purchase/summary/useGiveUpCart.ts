import { useStore } from "react-redux";
import { flightSearchSlice } from "@/features/flight-search";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import type { RootState } from "@/state/RootState";
import { useCartAndCheckout } from "../cart/useCartAndCheckout";

/** Gives the function that deletes a cart behind a passenger who goes back, unless it is bought. */
export const useGiveUpCart = (cartId: string | undefined) => {
  const { getState, dispatch } = useStore<RootState>();
  const { deleteCartWithCheckoutGracefully } = useCartAndCheckout(cartId);

  return async (): Promise<void> => {
    if (getState().ui.preventCloseStates.finishedBooking) return;
    await deleteCartWithCheckoutGracefully();
    // The passenger may have made the next one meanwhile.
    if (selectFlightSearchSelectedData(getState()).cart?.id !== cartId) return;
    dispatch(flightSearchSlice.actions.updateSelectedData({ cart: undefined }));
  };
};

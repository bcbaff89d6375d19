import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useStore } from "react-redux";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { flightSearchSlice } from "@/features/flight-search";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import type { RootState } from "@/state/RootState";
import { useCartAndCheckout } from "../cart/useCartAndCheckout";

/**
 * Deletes the cart behind a passenger who goes back, with the header's button or the device's, unless it
 * is bought. Whoever closes the whole search gives it up there.
 */
export const useGiveUpCart = (cartId: string | undefined) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { getState, dispatch } = useStore<RootState>();
  const { deleteCartWithCheckoutGracefully } = useCartAndCheckout(cartId);

  const giveUp = useNewestRef(async () => {
    if (getState().ui.preventCloseStates.finishedBooking) return;
    await deleteCartWithCheckoutGracefully();
    // The passenger may have made the next one meanwhile.
    if (selectFlightSearchSelectedData(getState()).cart?.id !== cartId) return;
    dispatch(flightSearchSlice.actions.updateSelectedData({ cart: undefined }));
  });

  useEffect(
    () => () => {
      const isStillThere = navigation.getState()?.routes.some((route) => route.key === key);
      const isSearchOpen = navigation.getParent()?.isFocused() ?? true;
      if (!isStillThere && isSearchOpen) void giveUp.current();
    },
    [navigation, key, giveUp],
  );
};

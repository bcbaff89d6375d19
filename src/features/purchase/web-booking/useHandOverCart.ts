import { useCallback, useEffect, useState } from "react";
import { createSignal } from "@/common/createSignal";
import { flightSearchSlice } from "@/features/flight-search";
import { runInOneTab } from "@/services/platform/otherTabs";
import { useAppDispatch } from "@/state/hooks";

/**
 * Gives the function to be called as soon as a cart's booking pages open: should the app end over
 * them, its next start asks what became of the cart. Other tabs leave it to this one until the
 * calling screen has gone.
 */
export const useHandOverCart = () => {
  const dispatch = useAppDispatch();
  const [screenGone] = useState(createSignal);
  useEffect(() => screenGone.settle, [screenGone]);

  return useCallback(
    (cartId: string) => {
      dispatch(flightSearchSlice.actions.rememberHandedOverCart(cartId));
      void runInOneTab(cartId, () => screenGone.promise);
    },
    [dispatch, screenGone],
  );
};

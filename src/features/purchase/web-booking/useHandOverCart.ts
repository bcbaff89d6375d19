import { useCallback } from "react";
import { flightSearchSlice } from "@/features/flight-search";
import { runInOneTab } from "@/services/platform/otherTabs";
import { useAppDispatch } from "@/state/hooks";

const untilTabCloses = () => new Promise<void>(() => {});

/**
 * Gives the function to be called as soon as a cart's booking pages open: should the app end over
 * them, its next start asks what became of the cart. Other tabs leave it to this one.
 */
export const useHandOverCart = () => {
  const dispatch = useAppDispatch();

  return useCallback(
    (cartId: string) => {
      dispatch(flightSearchSlice.actions.rememberHandedOverCart(cartId));
      void runInOneTab(cartId, untilTabCloses);
    },
    [dispatch],
  );
};

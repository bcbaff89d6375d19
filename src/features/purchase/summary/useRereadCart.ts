import { useEffect } from "react";
import { flightSearchSlice } from "@/features/flight-search";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import type { Cart } from "@/services/backend/cart/records";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { useCart } from "../cart/useCart";

/** What later steps enter about people isn't stored on the device. */
const withoutPersons = ({ customerAddress: _, billingAddress: __, ...cart }: Cart): Cart => ({
  ...cart,
  pax: cart.pax?.map(({ id, paxTypeId, items }) => ({ id, paxTypeId, items })),
});

/** Keeps the stored cart as the service has it now, whose prices may have changed since it was made. */
export const useRereadCart = (cartId: string | undefined) => {
  const dispatch = useAppDispatch();
  const storedId = useAppSelector((state) => selectFlightSearchSelectedData(state).cart?.id);
  const { data: cart } = useCart({ cartId }).cartQuery;

  useEffect(() => {
    if (!cart || cart.id !== storedId) return;
    dispatch(flightSearchSlice.actions.updateSelectedData({ cart: withoutPersons(cart) }));
  }, [cart, storedId, dispatch]);
};

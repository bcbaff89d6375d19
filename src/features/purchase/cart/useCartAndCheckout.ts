import { isAxiosError } from "axios";
import { useStore } from "react-redux";
import { flightSearchSlice } from "@/features/flight-search";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { showDialog } from "@/services/platform/dialog";
import { logger } from "@/services/platform/logging";
import type { RootState } from "@/state/RootState";
import { type CartFate, describeCartFate, isHandedOver } from "./cartFate";
import { useCart } from "./useCart";
import { useCheckout } from "./useCheckout";

/**
 * The service itself deletes a cart as soon as it is booked. One that never got to the booking pages has
 * only expired.
 */
const readRefusal = (error: unknown, wasHandedOver: boolean): CartFate | undefined => {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  if (status === HttpStatus.Conflict) return "booking_under_way";
  return status === HttpStatus.NotFound && wasHandedOver ? "already_paid" : undefined;
};

/** Cleans up behind a passenger who leaves the purchase. */
export function useCartAndCheckout(cartId = "") {
  const { getState, dispatch } = useStore<RootState>();
  const { cartQuery, deleteCart } = useCart({ cartId, shouldFetchData: false });
  const { deleteCheckout } = useCheckout({ checkoutId: cartQuery.data?.checkoutId });

  /** Never fails: the passenger has gone on, and the service clears up what is left over. */
  async function deleteCartWithCheckoutGracefully(): Promise<void> {
    if (!cartId) return;
    await deleteCheckout().then(
      () => logger.info("Checkout successfully deleted"),
      (error) => logger.error("Couldn't delete checkout:", error),
    );
    const forgetCart = () => {
      dispatch(flightSearchSlice.actions.forgetHandedOverCart(cartId));
    };
    await deleteCart({ onSuccess: forgetCart }).then(
      () => logger.info("Cart successfully deleted"),
      (error) => {
        logger.error("Couldn't delete cart:", error);
        const fate = readRefusal(error, isHandedOver(getState(), cartId));
        if (!fate) return;
        // Whoever leaves may have paid, and the screens that would say what becomes of it are gone.
        showDialog(describeCartFate(fate));
        forgetCart();
      },
    );
  }

  return { deleteCartWithCheckoutGracefully };
}

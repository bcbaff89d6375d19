import { logger } from "@/services/platform/logging";
import { useCart } from "./useCart";
import { useCheckout } from "./useCheckout";

/** Cleans up behind a passenger who leaves the purchase. */
export function useCartAndCheckout(cartId?: string) {
  const { cartQuery, deleteCart } = useCart({ cartId, shouldFetchData: false });
  const { deleteCheckout } = useCheckout({ checkoutId: cartQuery.data?.checkoutId });

  /** Never fails: the passenger has gone on, and the service clears up what is left over. */
  async function deleteCartWithCheckoutGracefully(): Promise<void> {
    await deleteCheckout().then(
      () => logger.info("Checkout successfully deleted"),
      (error) => logger.error("Couldn't delete checkout:", error),
    );
    await deleteCart().then(
      () => logger.info("Cart successfully deleted"),
      (error) => logger.error("Couldn't delete cart:", error),
    );
  }

  return { deleteCartWithCheckoutGracefully };
}

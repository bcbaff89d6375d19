import { isAxiosError } from "axios";
import { i18n } from "@/i18n/i18n";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { showDialog } from "@/services/platform/dialog";
import { logger } from "@/services/platform/logging";
import { useCart } from "./useCart";
import { useCheckout } from "./useCheckout";

/** Whoever leaves may have paid, and the screens that would say what becomes of it are gone. */
const explainRefusedDeletion = (status: number | undefined) => {
  if (status === HttpStatus.Conflict) {
    showDialog({
      title: i18n.t("general:booking_under_way_title"),
      message: i18n.t("general:booking_under_way_text"),
    });
  }
  // The service itself deletes a cart as soon as it is booked.
  if (status === HttpStatus.NotFound) {
    showDialog({
      title: i18n.t("general:already_paid_title"),
      message: i18n.t("general:already_paid_text"),
    });
  }
};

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
      (error) => {
        logger.error("Couldn't delete cart:", error);
        if (isAxiosError(error)) explainRefusedDeletion(error.response?.status);
      },
    );
  }

  return { deleteCartWithCheckoutGracefully };
}

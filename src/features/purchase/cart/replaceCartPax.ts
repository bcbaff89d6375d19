import type { Cart, CartPax } from "@/services/backend/cart/records";
import type { UpdateCartPax } from "@/services/backend/cart/requestRecords";

/**
 * The cart after one passenger was changed. The service leaves cleared fields out of its answer, so
 * they are known by the nulls that were sent; what else is missing stays.
 */
export const replaceCartPax = (
  cart: Cart,
  paxId: string,
  sent: UpdateCartPax,
  answer: CartPax,
): Cart => ({
  ...cart,
  pax: cart.pax?.map((passenger) => {
    if (passenger.id !== paxId) return passenger;
    const kept = Object.entries(passenger).filter(([field]) => sent[field] !== null);
    return { ...Object.fromEntries(kept), ...answer };
  }),
});

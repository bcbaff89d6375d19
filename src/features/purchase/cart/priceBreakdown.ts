import type { Cart } from "@/services/backend/cart/records";
import type { Checkout } from "@/services/backend/checkout/records";

/** The parts of a total as the services deliver them, in the order in which they are shown. */
export interface PriceBreakdown {
  totalAmountFlightsNetPrice: string;
  totalAmountExtras: string;
  totalAmountFlightsTaxesAndFees: string;
  totalAmountFees: string;
}

const pickAmounts = ({
  totalAmountFlightsNetPrice,
  totalAmountExtras,
  totalAmountFlightsTaxesAndFees,
  totalAmountFees,
}: PriceBreakdown): PriceBreakdown => ({
  totalAmountFlightsNetPrice,
  totalAmountExtras,
  totalAmountFlightsTaxesAndFees,
  totalAmountFees,
});

export const getCartPriceBreakdown = (cart: Cart): PriceBreakdown => pickAmounts(cart);

/** Unlike the cart's, these amounts hold what the way of paying costs. */
export const getCheckoutPriceBreakdown = (checkout: Checkout): PriceBreakdown =>
  pickAmounts(checkout);

import { checkoutHooks } from "@/services/backend/checkout/checkoutApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { abortCheckout } from "./abortCheckout";
import { getCheckoutPriceBreakdown } from "./priceBreakdown";
import { type PaymentChoice, type PaymentChoiceOptions, replaceCheckout } from "./replaceCheckout";

/** The step between a cart and its order, for one way to pay. */
export function useCheckout({ checkoutId = "" }: { checkoutId?: string }) {
  const checkoutQuery = useQueryWithExtensions(
    checkoutHooks,
    "getCheckout",
    { params: { checkoutId } },
    { enabled: checkoutId !== "" },
  );
  const { data: checkout } = checkoutQuery;

  return {
    checkoutQuery,
    /** The caller turns to the new checkout, whose id it gets. */
    selectPaymentMethodType: (choice: PaymentChoice, options?: PaymentChoiceOptions) =>
      replaceCheckout(checkoutId, choice, options),
    deleteCheckout: () => abortCheckout(checkoutId),
    priceBreakdown: checkout && getCheckoutPriceBreakdown(checkout),
  };
}

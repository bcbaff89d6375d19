import { checkoutApi, checkoutHooks } from "@/services/backend/checkout/checkoutApi";
import type { Checkout } from "@/services/backend/checkout/records";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { type AbortHandlers, abortCheckout } from "./abortCheckout";
import { getCheckoutPriceBreakdown } from "./priceBreakdown";
import { type MutationHandlers, sendMutation } from "./sendMutation";

interface PaymentChoice {
  cartId: string;
  cartVersion: number;
  paymentMethodType: string;
}

interface PaymentChoiceOptions {
  createOptions?: MutationHandlers<Checkout>;
  updateOptions?: AbortHandlers;
}

/** The step between a cart and its order, for one way to pay. */
export function useCheckout({ checkoutId = "" }: { checkoutId?: string }) {
  const checkoutQuery = useQueryWithExtensions(
    checkoutHooks,
    "getCheckout",
    { params: { checkoutId } },
    { enabled: checkoutId !== "" },
  );
  const { data: checkout } = checkoutQuery;

  /** Gives the current checkout up and gives back the id of a new one, which the caller turns to. */
  async function selectPaymentMethodType(
    { cartId, cartVersion, paymentMethodType }: PaymentChoice,
    { createOptions = {}, updateOptions }: PaymentChoiceOptions = {},
  ): Promise<string> {
    await abortCheckout(checkoutId, updateOptions);
    const body = { cartId, cartVersion, paymentMethod: { paymentMethodType } };
    const { id } = await sendMutation(() => checkoutApi.createCheckout(body), createOptions);
    return id;
  }

  return {
    checkoutQuery,
    selectPaymentMethodType,
    deleteCheckout: () => abortCheckout(checkoutId),
    priceBreakdown: checkout && getCheckoutPriceBreakdown(checkout),
  };
}

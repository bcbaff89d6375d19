/*
 * Changes the way of paying by giving up the current checkout and creating another for the same
 * cart. The two requests run one after the other, each with its own handlers, and the caller gets
 * the new id to turn to.
 */
import { checkoutApi } from "@/services/backend/checkout/checkoutApi";
import type { Checkout } from "@/services/backend/checkout/records";
import { type AbortHandlers, abortCheckout } from "./abortCheckout";
import { type MutationHandlers, sendMutation } from "./sendMutation";

export interface PaymentChoice {
  cartId: string;
  cartVersion: number;
  paymentMethodType: string;
}

export interface PaymentChoiceOptions {
  createOptions?: MutationHandlers<Checkout>;
  updateOptions?: AbortHandlers;
}

/** Gives a checkout up and gives back the id of the new one. */
export async function replaceCheckout(
  checkoutId: string,
  { cartId, cartVersion, paymentMethodType }: PaymentChoice,
  { createOptions = {}, updateOptions }: PaymentChoiceOptions = {},
): Promise<string> {
  // Has to come first and be awaited: if it rejects, no second checkout is created beside the old
  // one.
  await abortCheckout(checkoutId, updateOptions);
  const body = { cartId, cartVersion, paymentMethod: { paymentMethodType } };
  const { id } = await sendMutation(() => checkoutApi.createCheckout(body), createOptions);
  return id;
}

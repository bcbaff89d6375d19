import { z } from "zod";

import { idText, zonedDateTime } from "../cart/fieldRules";
import { paymentMethod } from "../cart/paymentRecords";
import { totals } from "../cart/records";
import { CheckoutState, CheckoutUserActionState } from "./enumerations";

/** The request by which a client gives one answer to a user action. */
export const checkoutUserActionResponse = z.looseObject({
  url: z.string().optional(),
  verb: z.string().optional(),
  payload: z.string().optional(),
});

/** What the service wants to know from the passenger before it goes on. */
export const checkoutUserAction = z.looseObject({
  id: z.string(),
  userActionType: z.string(),
  state: z.enum(CheckoutUserActionState),
  abortResponse: checkoutUserActionResponse.optional(),
});
export type CheckoutUserAction = z.infer<typeof checkoutUserAction>;

export const updateCheckoutUserAction = z.looseObject({
  userActionType: z.string(),
  state: z.enum(CheckoutUserActionState),
});

export const checkoutFee = z.looseObject({
  code: z.string().optional(),
  cmsKey: z.string().optional(),
  price: z.string().optional(),
});

export const checkoutConflict = z.looseObject({ cmsKey: z.string() });

export const createCheckout = z.looseObject({
  cartId: idText,
  cartVersion: z.int(),
  paymentMethod,
});

/** One version of a cart with a way to pay: the step between the cart and the order. */
export const checkout = z.looseObject({
  id: idText,
  version: z.int(),
  created: zonedDateTime,
  lastModified: zonedDateTime,
  userId: z.string().optional(),
  state: z.enum(CheckoutState),
  cartId: idText,
  cartVersion: z.int(),
  orderId: idText.optional(),
  paymentMethod,
  ...totals,
  currencyId: z.string(),
  fees: z.array(checkoutFee).optional(),
  userActions: z.array(checkoutUserAction).optional(),
  conflicts: z.array(checkoutConflict).optional(),
});
export type Checkout = z.infer<typeof checkout>;

import { z } from "zod";

/** A checkout can't be deleted while it waits for the passenger or its order is being placed. */
export const CheckoutState = z.enum([
  "USER_ACTION_REQUIRED",
  "IN_ORDER",
  "ORDERED",
  "ORDER_FAILED",
  "PAYMENT_FAILED",
  "ABORTED",
  "ORDER_STATE_UNAVAILABLE",
]).enum;
export type CheckoutState = keyof typeof CheckoutState;

export const CheckoutUserActionState = z.enum([
  "AWAIT_RESPONSE",
  "EXECUTED",
  "AUTHORIZED",
  "ACCEPTED",
  "DECLINED",
  "ABORTED",
]).enum;
export type CheckoutUserActionState = keyof typeof CheckoutUserActionState;

export const CheckoutPaymentFeeType = z.enum(["CORPORATE_CREDIT_CARD_FEE"]).enum;

export const CheckoutTdsActionRequestCode = z.enum(["NONE", "REDIRECT"]).enum;

export const CheckoutPsd2Status = z.enum(["ERROR", "SUCCESS"]).enum;

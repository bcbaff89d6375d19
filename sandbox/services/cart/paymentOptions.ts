/*
 * Builds the ways to pay for one cart, each with its fee, the cart's currency and a content key.
 * Direct debit is there for carts in EUR only, and an entry without a fee of its own costs 0.00.
 */
import type { PaymentOption } from "../../../src/services/backend/cart/paymentRecords";
import type { Cart } from "../../../src/services/backend/cart/records";

const CARD_FEE = "5.00";

/** The last one is a way to pay that the app doesn't know. */
export const listPaymentOptions = ({ currencyId }: Cart): PaymentOption[] =>
  [
    { type: "PaymentMethodCreditCard", cmsKey: "creditCard", fee: CARD_FEE },
    { type: "PaymentMethodBankTransfer", cmsKey: "bankTransfer" },
    ...(currencyId === "EUR" ? [{ type: "PaymentMethodDirectDebit", cmsKey: "directDebit" }] : []),
    { type: "PaymentMethodVoucher", cmsKey: "voucher" },
  ].map(({ type, cmsKey, fee = "0.00" }) => ({
    fee,
    currencyId,
    paymentMethod: { paymentMethodType: type, cmsKey: `paymentMethods/${cmsKey}` },
  }));

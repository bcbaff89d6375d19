/*
 * Zod schemas for the ways a cart is paid and for the ways that are offered for it. The kinds
 * extend a small base whose `paymentMethodType` is plain text, and no schema compares that text
 * with its own kind. Code that needs the fields of one kind checked must therefore parse with that
 * kind's schema, because the loose base lets them through unseen.
 */
import { z } from "zod";

import { bic, iban, money, zonedDateTime } from "./fieldRules";

/** How a cart is paid; `paymentMethodType` names the kind, and the kinds add their own fields. */
export const paymentMethod = z.looseObject({ paymentMethodType: z.string() });

/**
 * `paymentReference` takes 1 to 36 word characters, blanks or hyphens, so a slash or an empty text
 * fails the record.
 */
export const paymentMethodBankTransfer = paymentMethod.extend({
  paymentRecipient: z.string().optional(),
  iban: iban.optional(),
  bic: bic.optional(),
  paymentReference: z
    .string()
    .regex(/^[\w -]{1,36}$/)
    .optional(),
  outstandingAmount: money.optional(),
  deadline: zonedDateTime.optional(),
});

/**
 * Every field is optional, and the converted amount is any text: it isn't held to the two decimals
 * of `money`.
 */
export const paymentMethodCreditCardDcc = z.looseObject({
  reference: z.string().optional(),
  timestamp: zonedDateTime.optional(),
  convertedAmount: z.string().optional(),
  convertedCurrencyId: z.string().optional(),
  accepted: z.boolean().optional(),
});

export const paymentMethodCreditCard = paymentMethod.extend({
  holderName: z.string().optional(),
  creditCardNumberLastDigits: z.string().optional(),
  expiryDate: z.string().optional(),
  creditCardInstitute: z.string().optional(),
  dcc: paymentMethodCreditCardDcc.optional(),
});

export const paymentMethodDirectDebit = paymentMethod.extend({
  accountHolder: z.string().optional(),
  iban: iban.optional(),
  bic: bic.optional(),
});

/**
 * Differs from the stored form in taking null, as well as a missing field, for the holder and both
 * account codes. `paymentMethodType` must still be present.
 */
export const updatePaymentMethodDirectDebit = paymentMethod.extend({
  accountHolder: z.string().nullish(),
  iban: iban.nullish(),
  bic: bic.nullish(),
});

export const updatePaymentMethodCreditCardDccInternal = paymentMethodCreditCardDcc.extend({
  exchangeRate: z.string().optional(),
  margin: z.string().optional(),
});

/** A card as the payment provider has stored it. */
export const storedCard = paymentMethod.extend({
  holderName: z.string().optional(),
  tokenizedCcNumber: z.string().optional(),
  tokenizedCvv: z.string().optional(),
  expiryDate: z.string().optional(),
  creditCardInstitute: z.string().optional(),
  creditCardType: z.string().optional(),
  acquirer: z.string().optional(),
  paymentRecordId: z.string().optional(),
  tdsApplied: z.boolean().optional(),
});

/**
 * Built on `storedCard`, so the tokenized fields are checked. Its `dcc` is the form that also
 * knows `exchangeRate` and `margin`.
 */
export const updatePaymentMethodCreditCardInternal = storedCard.extend({
  dcc: updatePaymentMethodCreditCardDccInternal.optional(),
});

export const paymentOptionFeePercentage = z.looseObject({
  value: z.string().optional(),
  minFee: z.string().optional(),
  maxFee: z.string().optional(),
});

export const paymentOptionMethod = z.looseObject({
  paymentMethodType: z.string(),
  cmsKey: z.string(),
});

/**
 * The field is `creditInstitute` here but `creditCardInstitute` in the card schemas above. As the
 * objects are loose, mixing them up raises no parse error.
 */
export const paymentOptionMethodCreditCard = paymentOptionMethod.extend({
  creditCardType: z.string().optional(),
  creditInstitute: z.string().optional(),
});

export const paymentOptionMethodWithVendor = paymentOptionMethod.extend({
  vendor: z.string().optional(),
});

/** A way to pay that the service offers for a cart, and its fee. */
export const paymentOption = z.looseObject({
  fee: z.string().optional(),
  currencyId: z.string().optional(),
  percentage: paymentOptionFeePercentage.optional(),
  paymentMethod: paymentOptionMethod,
});
/**
 * `paymentMethod` has the type of the base option, so `vendor` or `creditCardType` reads as
 * unknown until it is parsed with the narrower schema.
 */
export type PaymentOption = z.infer<typeof paymentOption>;

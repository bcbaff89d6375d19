import { z } from "zod";

import { zonedDateTime } from "../cart/fieldRules";
import { paymentMethod } from "../cart/paymentRecords";

/** An offer to pay in the currency of the card, with its exchange rate. */
export const createPaymentMethodCreditCardDcc = z.looseObject({
  reference: z.string(),
  convertedAmount: z.string(),
  convertedCurrencyId: z.string(),
  exchangeRate: z.string(),
  timestamp: zonedDateTime,
  margin: z.string(),
  accepted: z.boolean(),
});

export const createPaymentMethodCreditCard = paymentMethod.extend({
  offerDcc: z.boolean().optional(),
  holderName: z.string().optional(),
  tokenizedCcNumber: z.string().optional(),
  tokenizedCvv: z.string().optional(),
  expiryDate: z.string().optional(),
  creditCardInstitute: z.string().optional(),
  creditCardType: z.string().optional(),
  acquirer: z.string().optional(),
  paymentRecordId: z.string().optional(),
  tdsApplied: z.boolean().optional(),
  dcc: createPaymentMethodCreditCardDcc.optional(),
});

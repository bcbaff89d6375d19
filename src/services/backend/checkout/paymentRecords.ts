import { z } from "zod";

import { zonedDateTime } from "../cart/fieldRules";
import { storedCard } from "../cart/paymentRecords";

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

export const createPaymentMethodCreditCard = storedCard.extend({
  offerDcc: z.boolean().optional(),
  dcc: createPaymentMethodCreditCardDcc.optional(),
});

import { z } from "zod";
import { sanitizeString } from "@/common/texts";
import { updateCheckoutBankAccount } from "@/services/backend/checkout/userActionRecords";
import { isValidIban, normalizeIban } from "./isValidIban";

/** The bank account as the checkout service wants it, of what a passenger types. */
export const createUpdateCheckoutBankAccountWithValidatedIBAN = (
  translate: (key: string) => string,
) =>
  updateCheckoutBankAccount.extend({
    accountHolder: updateCheckoutBankAccount.shape.accountHolder.transform(sanitizeString),
    iban: z
      .string()
      .transform(normalizeIban)
      .refine(isValidIban, translate("translationBundle:paymentSelection:sepaDetails:invalidIban")),
  });

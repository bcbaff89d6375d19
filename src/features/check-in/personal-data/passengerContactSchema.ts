import type { Dispatch, SetStateAction } from "react";
import { z } from "zod";
import { EMAIL_ADDRESS } from "@/common/emailAddress";
import { isValidPhoneNumber } from "@/common/isValidPhoneNumber";
import { i18n } from "@/i18n/i18n";
import { LONGEST_EMAIL_ADDRESS } from "@/services/backend/delivery/paxRecords";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";

/** An empty field and a wrong one get the same message, in the language of the moment. */
const emailError = { error: () => i18n.t("oci:email_error") };
const phoneError = { error: () => i18n.t("oci:phone_number_error") };

/** Tells the form alone: plus sign, country code and number, with at most one blank between them. */
export const PHONE_NUMBER = /^\+([1-9][0-9]{0,2})\s?[1-9][0-9]{4,14}$/;

export const passengerContactSchema = z.object({
  email: z
    .string(emailError)
    .regex(EMAIL_ADDRESS, emailError)
    .max(LONGEST_EMAIL_ADDRESS, {
      error: () => i18n.t("general:validation_max_length", { value: LONGEST_EMAIL_ADDRESS }),
    }),
  phone: z
    .string(phoneError)
    .regex(PHONE_NUMBER, phoneError)
    .refine(isValidPhoneNumber, { error: () => i18n.t("general:phone_number_not_valid") }),
});

/** The messages of the fields' last checks. */
export interface ContactValidation {
  emailValidationError?: string;
  phoneValidationError?: string;
}

export function validateField(
  field: keyof typeof passengerContactSchema.shape,
  value: string | undefined,
  setValidation: Dispatch<SetStateAction<ContactValidation>>,
): void {
  const { error } = passengerContactSchema.shape[field].safeParse(value);
  const message = error?.issues[0]?.message;
  void awaitStateUpdate(() =>
    setValidation((validation) => ({ ...validation, [`${field}ValidationError`]: message })),
  );
}

import type { Dispatch, SetStateAction } from "react";
import { z } from "zod";
import { getTranslationKeyFromCmsKey } from "@/i18n/getTranslationKeyFromCmsKey";
import { i18n } from "@/i18n/i18n";
import { LONGEST_EMAIL_ADDRESS } from "@/services/backend/delivery/paxRecords";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";

/** An empty field and a wrong one get the same message, in the language of the moment. */
const matchingText = (pattern: RegExp, textKey: string) => {
  const error = () => i18n.t(textKey);
  return z.string({ error }).regex(pattern, { error });
};

export const passengerContactSchema = z.object({
  email: matchingText(/^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/, "oci:email_error").max(
    LONGEST_EMAIL_ADDRESS,
    { error: () => i18n.t("general:validation_max_length", { value: LONGEST_EMAIL_ADDRESS }) },
  ),
  /** Plus sign, country code, at most one blank, the number without its leading zero. */
  phone: matchingText(/^\+([1-9][0-9]{0,2})\s?[1-9][0-9]{4,14}$/, "oci:phone_number_error"),
});

export const getRegulatoryAddressResidenceSchema = () =>
  z.object({
    zipCode: matchingText(
      /^\d{5}$/,
      getTranslationKeyFromCmsKey("usDestinationsSelection/typeAddress/validation/zipCode/length"),
    ),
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

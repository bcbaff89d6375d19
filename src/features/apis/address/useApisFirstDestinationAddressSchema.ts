/*
 * Builds the zod schema that checks the typed address fields, with translated messages. A field
 * may be absent, but one that is present must not be empty.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { z } from "zod";

const POSTAL_CODE_LENGTH = 5;

/** Only of fields that are there; the messages are in the current language. */
export const useApisFirstDestinationAddressSchema = () => {
  const { t } = useTranslation();

  // A new t, as after a change of language, rebuilds the schema and its messages.
  return useMemo(() => {
    const filledIn = z.string().min(1, t("general:empty_input"));
    // The pattern also accepts empty text, which therefore gets only the message about missing
    // input.
    const line = filledIn.regex(/^[A-Za-z0-9 ]*$/, t("general:msg_alphanumeric_space")).optional();
    return z.object({
      postalCode: filledIn
        .length(POSTAL_CODE_LENGTH, t("general:msg_postal_code_length_invalid"))
        .regex(/^[0-9]*$/, t("general:msg_numeric_invalid"))
        .optional(),
      itinerary: line,
      cruiseName: line,
      street: line,
      accomodationName: line,
      flightNumber: filledIn
        .regex(/^[A-Za-z0-9]*$/, t("general:msg_alphnumeric_invalid"))
        .optional(),
      city: filledIn.regex(/^[A-Za-z ]*$/, t("general:msg_letters_space")).optional(),
    });
  }, [t]);
};

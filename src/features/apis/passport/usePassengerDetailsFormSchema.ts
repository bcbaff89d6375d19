import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { z } from "zod";
import { convertUmlautsAndTrim, removeExtraSpaces, trimSpacesAroundHyphen } from "@/common/texts";

const LONGEST_NAME = 30;
const LONGEST_DOCUMENT_NUMBER = 15;

/** As the machine-readable lines of a passport will have it. */
const toMachineReadable = (name: string) =>
  trimSpacesAroundHyphen(removeExtraSpaces(convertUmlautsAndTrim(name)));

/** What has a form of its own; the messages are in the current language. */
export const usePassengerDetailsFormSchema = () => {
  const { t } = useTranslation();

  return useMemo(() => {
    const filledIn = z.string(t("general:msg_please_enter")).min(1, t("general:empty_input"));
    const name = filledIn
      .refine((text) => /^[A-Za-z]+( [A-Za-z]+)*$/.test(toMachineReadable(text)), {
        error: t("general:msg_name_invalid"),
      })
      .refine((text) => toMachineReadable(text).length <= LONGEST_NAME, {
        error: t("general:msg_name_length_invalid"),
      });
    return z.object({
      firstName: name,
      lastName: name,
      travelDocumentNumber: filledIn
        .max(LONGEST_DOCUMENT_NUMBER, t("general:msg_passport_length_invalid"))
        .regex(/^[A-Za-z0-9]*$/, t("general:msg_alphnumeric_invalid")),
    });
  }, [t]);
};

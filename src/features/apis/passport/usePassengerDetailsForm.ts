/*
 * Holds the values and errors of the passport form while it is edited. Changes go into local state
 * and clear the error of their field; check tidies the texts, validates everything and hands both
 * results back to the caller. The store isn't touched here, so leaving the screen without saving
 * drops the changes.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { removeExtraSpaces, trimSpacesAroundHyphen } from "@/common/texts";
import { findErrors } from "../findErrors";
import type { ApisInformation } from "../records/ApisSubmitRequest";
import {
  isTypeTextInput,
  type PassengerDetailKey,
  passengerDetailInputs,
} from "./passengerDetailInputs";
import { usePassengerDetailsFormSchema } from "./usePassengerDetailsFormSchema";

export type PassengerDetails = Partial<ApisInformation>;

const inputs = passengerDetailInputs.filter(isTypeTextInput);

const tidy = (text: string) => trimSpacesAroundHyphen(removeExtraSpaces(text.trim()));

/**
 * An empty or missing value returns the same object, so React sees no change of state.
 */
const tidyField = (values: PassengerDetails, key: PassengerDetailKey): PassengerDetails =>
  values[key] ? { ...values, [key]: tidy(values[key]) } : values;

/** A passenger's passport data, in the making. */
export const usePassengerDetailsForm = (stored: PassengerDetails) => {
  const { t } = useTranslation();
  const schema = usePassengerDetailsFormSchema();
  const [values, setValues] = useState(stored);
  const [errors, setErrors] = useState<Record<string, string>>({});

  // The schema covers the names and the document number; the other fields are checked for presence
  // alone. Its messages come second and replace the general one: an empty last name ends with
  // "msg_name_invalid", not "msg_please_enter".
  const handleFormValidation = (checked: PassengerDetails) => {
    const missing = inputs.filter(({ key, optional }) => !optional && !checked[key]);
    const found = {
      ...Object.fromEntries(missing.map(({ key }) => [key, t("general:msg_please_enter")])),
      ...findErrors(schema, checked),
    };
    setErrors(found);
    // Returned as well, since the new state can't be read before the next render.
    return found;
  };

  return {
    values,
    errors,
    updatePaxDetails: (key: PassengerDetailKey, value: string | null) => {
      // A gender once chosen can be changed but not cleared.
      if (key === "gender" && !value) return;
      setValues((current) => ({ ...current, [key]: value }));
      // Drops the message of this field; the others stay until the next check.
      setErrors(({ [key]: _, ...others }) => others);
    },
    // Starts from the current state, so a change made just before the blur isn't lost.
    onTextInputBlur: (key: PassengerDetailKey) => setValues((current) => tidyField(current, key)),
    /** A press on the button may leave the last field without its blur. */
    check: () => {
      // Each step passes its result to the next, so one object collects all the tidied texts.
      const tidied = inputs
        .filter(({ type }) => type === "text")
        .reduce((current, { key }) => tidyField(current, key), values);
      setValues(tidied);
      return { values: tidied, errors: handleFormValidation(tidied) };
    },
  };
};

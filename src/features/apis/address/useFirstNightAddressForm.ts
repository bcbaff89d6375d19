import { useMemo, useState } from "react";
import { useTranslation } from "react-i18next";
import { z } from "zod";
import { findErrors } from "../findErrors";
import {
  type FirstNightAddress,
  isFirstNightAddress,
  type JourneyCause,
} from "../records/FirstNightAddress";
import { type AddressKey, firstDestinationAddressInputs } from "./firstDestinationAddressInputs";

type AddressInTheMaking = { journeyCause?: JourneyCause } & Partial<Record<AddressKey, string>>;

const POSTAL_CODE_LENGTH = 5;

/** Only of fields that are there; the messages are in the current language. */
export const useApisFirstDestinationAddressSchema = () => {
  const { t } = useTranslation();

  return useMemo(() => {
    const filledIn = z.string().min(1, t("general:empty_input"));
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
      flightNumber: line,
      city: filledIn.regex(/^[A-Za-z ]*$/, t("general:msg_letters_space")).optional(),
    });
  }, [t]);
};

export const useFirstNightAddressForm = (stored: FirstNightAddress | undefined) => {
  const { t } = useTranslation();
  const schema = useApisFirstDestinationAddressSchema();
  const [address, setAddress] = useState<AddressInTheMaking>(stored ?? {});
  const [errors, setErrors] = useState<Record<string, string>>({});
  const { journeyCause } = address;
  const inputs = journeyCause ? firstDestinationAddressInputs[journeyCause] : [];

  const findAllErrors = (): Record<string, string> => {
    const pleaseEnter = t("general:msg_please_enter");
    if (!journeyCause) return { ...errors, journeyCause: pleaseEnter };
    const missing = inputs.filter(({ key }) => !address[key]);
    return {
      ...Object.fromEntries(missing.map(({ key }) => [key, pleaseEnter])),
      ...findErrors(schema, address),
    };
  };

  return {
    address,
    errors,
    inputs,
    updateFirstNightAddress: (key: AddressKey, value: string) => {
      setAddress((current) => ({ ...current, [key]: value }));
      setErrors(({ [key]: _, ...others }) => others);
    },
    /** Each cause has an address of its own. */
    resetDataToJourneyCause: (cause: JourneyCause | null) => {
      setAddress({ journeyCause: cause ?? undefined });
      setErrors({});
    },
    /** The address, if it is complete. */
    check: (): FirstNightAddress | undefined => {
      const found = findAllErrors();
      setErrors(found);
      const isRight = Object.keys(found).length === 0;
      return isRight && isFirstNightAddress(address) ? address : undefined;
    },
  };
};

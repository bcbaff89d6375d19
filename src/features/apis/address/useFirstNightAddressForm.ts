import { useState } from "react";
import { useTranslation } from "react-i18next";
import { findErrors } from "../findErrors";
import {
  type FirstNightAddress,
  isFirstNightAddress,
  type JourneyCause,
} from "../records/FirstNightAddress";
import { type AddressKey, firstDestinationAddressInputs } from "./firstDestinationAddressInputs";
import { useApisFirstDestinationAddressSchema } from "./useApisFirstDestinationAddressSchema";

type AddressInTheMaking = { journeyCause?: JourneyCause } & Partial<Record<AddressKey, string>>;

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

/*
 * Drives an address form from its description: it merges what was typed with the address on file,
 * checks the fields and writes the result. Typed texts are kept apart from the saved ones, and the
 * shown values are worked out anew on each render. `save` builds the address from those same
 * values, so what is written is what is shown.
 */
import { useState } from "react";
import type { RegulatoryAddress } from "@/services/backend/delivery/paxRecords";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import type { AddressForm, AddressValues } from "./addressForms";
import { useAddressFailureTexts } from "./useAddressFailureTexts";

/** Begins with the address that the passenger has, if it is of this kind. */
export const useRegulatoryAddressForm = (
  { objectType, countryCode, fields }: AddressForm,
  params: PassengerParams,
) => {
  const { getErrorMessage, failedAgain } = useAddressFailureTexts();
  const { passenger, pax, savePassenger, savePassengers, ...writes } = usePassengerWrites(params, {
    failedAgain,
  });
  // Holds just the fields that were edited; an absent key means the field is untouched.
  const [typed, setTyped] = useState<AddressValues>({});
  const [isForAllPassengers, setIsForAllPassengers] = useState(false);

  const onFile = passenger?.regulatoryAddress;
  const known: AddressValues = onFile?.objectType === objectType ? onFile : {};
  // A typed text wins over the one on file, even when empty: clearing "Miami" leaves "" and
  // doesn't bring "Miami" back.
  const filledIn = fields.map(({ key, clean, check, ...field }) => {
    const text = typed[key];
    return {
      ...field,
      key,
      value: text ?? known[key] ?? "",
      // What is on file counts as right.
      error: text === undefined ? undefined : check?.(text),
      // Builds on the current state, so quick changes to two fields don't overwrite each other.
      change: (changed: string) =>
        setTyped((current) => ({ ...current, [key]: clean?.(changed) ?? changed })),
    };
  });

  /** The new address takes the place of one of any kind. */
  const save = (onSaved: () => void) => {
    // No passenger means no write and no call of `onSaved`.
    if (!passenger) return;
    // Built from the described fields alone, so nothing of an old address is carried over.
    const regulatoryAddress = {
      objectType,
      ...(countryCode && { countryCode }),
      ...Object.fromEntries(filledIn.map(({ key, value }) => [key, value])),
    } as RegulatoryAddress;
    if (isForAllPassengers) {
      savePassengers(
        pax.map((one) => (one.selected ? { ...one, regulatoryAddress } : one)),
        onSaved,
      );
    } else savePassenger({ ...passenger, regulatoryAddress }, onSaved);
  };

  return {
    ...writes,
    errorMessage: getErrorMessage(writes.errorCode),
    fields: filledIn,
    canSave: writes.canSave && filledIn.every(({ value, error }) => value && !error),
    save,
    isForAllPassengers,
    setIsForAllPassengers,
  };
};

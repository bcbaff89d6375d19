/*
 * Holds the state and the saving that the address form hooks share. A caller supplies two
 * conversions: from the address on file to flat text values, and from these values back to an
 * address. Between them, react-hook-form keeps the values and `usePassengerWrites` provides the
 * passengers and sends the changes. Checks on single fields are left to the caller, which combines
 * them with `isComplete`.
 */
import { useState } from "react";
import { type Path, type PathValue, useForm } from "react-hook-form";
import type { DeliveryPax, RegulatoryAddress } from "@/services/backend/delivery/paxRecords";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import { useAddressFailureTexts } from "./useAddressFailureTexts";

type AddressType = RegulatoryAddress["objectType"];
/**
 * Picks the one member of the union with the given type, so both conversions are typed for that
 * kind of address.
 */
type AddressOfType<Type extends AddressType> = Extract<RegulatoryAddress, { objectType: Type }>;

interface RegulatoryAddressBaseForm<Type extends AddressType, Values> extends PassengerParams {
  regulatoryAddressType: Type;
  /** Gets the address that the passenger has, or nothing when it is none of this type. */
  getDefaultValues: (address: AddressOfType<Type> | null) => Values;
  /**
   * Must return a whole address, as the result replaces the old one and isn't merged with it.
   */
  prepareUpdateData: (values: Values) => AddressOfType<Type>;
}

/**
 * Returns null for a missing passenger, a missing address or one of another type, so a cruise
 * never prefills a car form.
 */
export const getPrefilledRegulatoryAddress = <Type extends AddressType>(
  type: Type,
  passenger: DeliveryPax | undefined,
): AddressOfType<Type> | null => {
  const address = passenger?.regulatoryAddress;
  return address?.objectType === type ? (address as AddressOfType<Type>) : null;
};

/** What the forms for all types of addresses have in common. Their values are texts. */
export const useRegulatoryAddressBaseForm = <
  Type extends AddressType,
  Values extends Record<string, string>,
>({
  deliveryId,
  paxId,
  regulatoryAddressType,
  getDefaultValues,
  prepareUpdateData,
}: RegulatoryAddressBaseForm<Type, Values>) => {
  const { getErrorMessage, failedAgain } = useAddressFailureTexts();
  const writes = usePassengerWrites({ deliveryId, paxId }, { failedAgain });
  const { pax, selectedPax, passenger, savePassenger, savePassengers } = writes;
  const [isForAllPassengers, setIsForAllPassengers] = useState(false);
  // Passed as `values` rather than `defaultValues`, so the form follows along when the passenger
  // is loaded or changes later.
  const { watch, setValue } = useForm<Values>({
    values: getDefaultValues(getPrefilledRegulatoryAddress(regulatoryAddressType, passenger)),
  });
  // Without arguments `watch` subscribes to the entire form, so a change to a field renders again
  // and `handleSave` sees current values.
  const formValues = watch();

  /** The new address takes the place of one of any type. */
  const handleSave = (onSaved: () => void) => {
    // Without a passenger nothing is sent, and `onSaved` isn't called either.
    if (!passenger) return;
    const regulatoryAddress = prepareUpdateData(formValues);
    // Sharing writes the full list: selected passengers get the address, the others go along
    // untouched. Otherwise one passenger is written.
    if (isForAllPassengers) {
      savePassengers(
        pax.map((one) => (one.selected ? { ...one, regulatoryAddress } : one)),
        onSaved,
      );
    } else {
      savePassenger({ ...passenger, regulatoryAddress }, onSaved);
    }
  };

  // `isComplete` asks for text in each field: a city of "Miami" with an empty state is incomplete.
  return {
    formValues,
    setValue: (field: keyof Values & string, value: string) =>
      setValue(field as Path<Values>, value as PathValue<Values, Path<Values>>),
    isComplete: Object.values(formValues).every((value) => value !== ""),
    paxCount: selectedPax.length,
    selectedPaxFullName: writes.passengerName,
    handleSave,
    canSave: writes.canSave,
    isMutationPending: writes.isMutationPending,
    paxMutationErrorCode: writes.errorCode,
    errorMessage: getErrorMessage(writes.errorCode),
    isForAllPassengers,
    setIsForAllPassengers,
  };
};

/*
 * Adapts the shared address form to a trip by car, with a route, a state and a zip code. It maps
 * these to and from the saved address and adds the zip code check from `useZipCode` to the form's
 * validity.
 */
import type { PassengerParams } from "../../delivery/PassengerParams";
import { useRegulatoryAddressBaseForm } from "./useRegulatoryAddressBaseForm";
import { useZipCode } from "./useZipCode";

export const RegulatoryAddressCarFormField = {
  ROUTE: "route",
  STATE: "state",
  ZIP_CODE: "zipCode",
} as const;
export type RegulatoryAddressCarFormField =
  (typeof RegulatoryAddressCarFormField)[keyof typeof RegulatoryAddressCarFormField];

const { ZIP_CODE } = RegulatoryAddressCarFormField;

export const useRegulatoryAddressCarForm = (params: PassengerParams) => {
  const form = useRegulatoryAddressBaseForm({
    ...params,
    regulatoryAddressType: "RegulatoryAddressCar",
    // With no car address on file, the fields begin as empty texts, which keeps the form
    // incomplete until they are filled.
    getDefaultValues: (address) => ({
      route: address?.itineraryPlanned ?? "",
      state: address?.stateCode ?? "",
      zipCode: address?.zipCode ?? "",
    }),
    prepareUpdateData: ({ route, state, zipCode }) => ({
      objectType: "RegulatoryAddressCar",
      itineraryPlanned: route,
      stateCode: state,
      zipCode,
    }),
  });
  const { formValues, setValue } = form;
  // The callback is how the zip code reaches the form state.
  const { zipCodeValidationError, changeZipCode } = useZipCode((zipCode) =>
    setValue(ZIP_CODE, zipCode),
  );

  return {
    ...form,
    ...formValues,
    zipCodeValidationError,
    isFormValid: form.isComplete && !zipCodeValidationError,
    // The zip code must go through its own function, or its error would not keep up with the text.
    handleChange: (field: RegulatoryAddressCarFormField) =>
      field === ZIP_CODE ? changeZipCode : (text: string) => setValue(field, text),
  };
};

import type { PassengerParams } from "../../delivery/PassengerParams";
import { useRegulatoryAddressBaseForm } from "./useRegulatoryAddressBaseForm";
import { useZipCode } from "./useZipCode";

export const RegulatoryAddressResidenceFormField = {
  STREET_AND_NUMBER: "streetAndNumber",
  CITY: "city",
  STATE: "state",
  ZIP_CODE: "zipCode",
} as const;
export type RegulatoryAddressResidenceFormField =
  (typeof RegulatoryAddressResidenceFormField)[keyof typeof RegulatoryAddressResidenceFormField];

const { ZIP_CODE } = RegulatoryAddressResidenceFormField;

export const useRegulatoryAddressResidenceForm = (params: PassengerParams) => {
  const form = useRegulatoryAddressBaseForm({
    ...params,
    regulatoryAddressType: "RegulatoryAddressResidence",
    getDefaultValues: (address) => ({
      streetAndNumber: address?.addressLine ?? "",
      city: address?.city ?? "",
      state: address?.stateCode ?? "",
      zipCode: address?.zipCode ?? "",
    }),
    prepareUpdateData: ({ streetAndNumber, city, state, zipCode }) => ({
      objectType: "RegulatoryAddressResidence",
      addressLine: streetAndNumber,
      city,
      stateCode: state,
      zipCode,
      countryCode: "USA",
    }),
  });
  const { formValues, setValue } = form;
  const { zipCodeValidationError, changeZipCode } = useZipCode((zipCode) =>
    setValue(ZIP_CODE, zipCode),
  );

  return {
    ...form,
    ...formValues,
    zipCodeValidationError,
    isFormValid: form.isComplete && !zipCodeValidationError,
    handleChange: (field: RegulatoryAddressResidenceFormField) =>
      field === ZIP_CODE ? changeZipCode : (text: string) => setValue(field, text),
  };
};

/*
 * Adapts the shared address form to a cruise, with a ship, a port city and a state. It maps these
 * to and from the saved address and adds a length check on the city. The values are spread into
 * the result, so the component reads `form.city` directly.
 */
import { useState } from "react";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { useRegulatoryAddressBaseForm } from "./useRegulatoryAddressBaseForm";

export const RegulatoryAddressCruiseFormField = {
  CRUISE_NAME: "cruiseName",
  CITY: "city",
  STATE: "state",
} as const;
export type RegulatoryAddressCruiseFormField =
  (typeof RegulatoryAddressCruiseFormField)[keyof typeof RegulatoryAddressCruiseFormField];

const { CITY } = RegulatoryAddressCruiseFormField;

const MAXIMUM_CITY_LENGTH = 30;
const CITY_IS_TOO_LONG = `City name cannot exceed ${MAXIMUM_CITY_LENGTH} characters`;

export const useRegulatoryAddressCruiseForm = (params: PassengerParams) => {
  const form = useRegulatoryAddressBaseForm({
    ...params,
    regulatoryAddressType: "RegulatoryAddressCruise",
    getDefaultValues: (address) => ({
      cruiseName: address?.cruiseName ?? "",
      city: address?.city ?? "",
      state: address?.stateCode ?? "",
    }),
    // The country isn't asked for and is filled in here.
    prepareUpdateData: ({ cruiseName, city, state }) => ({
      objectType: "RegulatoryAddressCruise",
      cruiseName,
      city,
      stateCode: state,
      countryCode: "USA",
    }),
  });
  const { formValues, setValue } = form;
  const [cityValidationError, setCityValidationError] = useState<string>();

  // The text is stored even when it is too long, so the user sees what was typed next to the
  // error. A length of 30 clears the error, 31 sets it.
  const changeCity = (city: string) => {
    setValue(CITY, city);
    setCityValidationError(city.length > MAXIMUM_CITY_LENGTH ? CITY_IS_TOO_LONG : undefined);
  };

  return {
    ...form,
    ...formValues,
    cityValidationError,
    isFormValid: form.isComplete && !cityValidationError,
    // The city needs its own function to update the error; the other two fields are simply stored.
    handleChange: (field: RegulatoryAddressCruiseFormField) =>
      field === CITY ? changeCity : (text: string) => setValue(field, text),
  };
};

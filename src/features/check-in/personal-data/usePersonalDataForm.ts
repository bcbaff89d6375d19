import { useState } from "react";
import { useTypedPhoneNumber } from "@/common/hooks/useTypedPhoneNumber";
import { normalizePhoneNumber, parseAutoFilledPhoneNumber } from "@/common/phoneNumbers";
import { addSymbolsBetween, sanitizeString } from "@/common/texts";
import { transformCountriesForList } from "@/i18n/countryNames";
import { useCountries } from "@/services/backend/queries/useCountries";
import { useDelivery } from "../delivery/useDelivery";
import { getCountryById, getCountryByISOCode } from "../passengers/countries";
import { getPersonalDataState, isPaxInfant } from "../passengers/passengerRules";
import { type ContactValidation, validateField } from "../passengers/passengerSchemas";
import { applyPersonalData } from "./applyPersonalData";

interface SaveHandlers {
  onSuccess?: () => void;
  onError?: () => void;
}

/** What the passenger enters stays until the form closes, whatever becomes of the attempts to save it. */
export const usePersonalDataForm = (deliveryId: string, paxId: string) => {
  const { deliveryQuery, selectedPax, mutatePax, mutateMultiplePax, ...writes } = useDelivery({
    deliveryId,
    paxId,
    shouldFetchData: false,
  });
  const countries = useCountries();
  const edited = selectedPax.find(({ id }) => id === paxId);
  const isInfant = isPaxInfant(edited);
  const { shouldDisplayNationalityInput, shouldDisplayCountryOfResidenceInput } =
    getPersonalDataState(edited);

  const [email, setEmail] = useState(() => edited?.contactEmailAddress?.trim() ?? "");
  const [phoneNumber, setPhoneNumber] = useState(() =>
    normalizePhoneNumber(edited?.contactPhoneNumber?.trim() ?? ""),
  );
  const normalizeTyped = useTypedPhoneNumber();
  const [nationality, setNationality] = useState(
    () => getCountryByISOCode(edited?.nationality, countries)?.id ?? "",
  );
  const [countryOfResidence, setCountryOfResidence] = useState(
    () => getCountryByISOCode(edited?.countryOfResidence, countries)?.id ?? "",
  );
  const [isForAllPassengers, setIsForAllPassengers] = useState(false);
  const [validationError, setValidationError] = useState<ContactValidation>({});

  const changeHandlers = {
    email: (text: string) => {
      const value = sanitizeString(text);
      setEmail(value);
      validateField("email", value, setValidationError);
    },
    phone: (text: string) => {
      const value = normalizeTyped(sanitizeString(parseAutoFilledPhoneNumber(phoneNumber, text)));
      setPhoneNumber(value);
      validateField("phone", value, setValidationError);
    },
    nationality: setNationality,
    countryOfResidence: setCountryOfResidence,
  };

  const { emailValidationError, phoneValidationError } = validationError;
  const areContactDataValid =
    !emailValidationError && !phoneValidationError && email !== "" && phoneNumber !== "";

  const handleSave = (handlers: SaveHandlers = {}) => {
    if (!edited) return;
    const entry = {
      edited,
      email,
      phoneNumber,
      countries: {
        ...(shouldDisplayNationalityInput && {
          nationality: getCountryById(nationality, countries)?.isoCode3L,
        }),
        ...(shouldDisplayCountryOfResidenceInput && {
          countryOfResidence: getCountryById(countryOfResidence, countries)?.isoCode3L,
        }),
      },
    };
    if (!isForAllPassengers) {
      mutatePax(applyPersonalData(edited, entry), handlers);
      return;
    }
    const pax = deliveryQuery.data?.pax.map((passenger) =>
      passenger.selected ? applyPersonalData(passenger, entry) : passenger,
    );
    mutateMultiplePax(pax, handlers);
  };

  return {
    paxCount: selectedPax.length,
    selectedPaxFullName: addSymbolsBetween(
      [edited?.firstName, edited?.middleName, edited?.lastName],
      " ",
    ),
    email,
    phoneNumber,
    nationality,
    countryOfResidence,
    handleChange: (field: keyof typeof changeHandlers) => changeHandlers[field],
    handleSave,
    isFormValid:
      (isInfant || areContactDataValid) &&
      (!shouldDisplayNationalityInput || nationality !== "") &&
      (!shouldDisplayCountryOfResidenceInput || countryOfResidence !== ""),
    isForAllPassengers,
    setIsForAllPassengers,
    validationError,
    isMutationPending: writes.isMutationPending,
    paxMutationErrorCode: writes.paxMutationErrorCode,
    countryListFormatted: transformCountriesForList(countries),
    displayPersonalDataSection:
      shouldDisplayNationalityInput || shouldDisplayCountryOfResidenceInput,
    displayContactDataSection: !isInfant,
    shouldDisplayNationalityInput,
    shouldDisplayCountryOfResidenceInput,
  };
};

export type PersonalDataForm = ReturnType<typeof usePersonalDataForm>;

import { useState } from "react";
import { normalizePhoneNumber, parseAutoFilledPhoneNumber } from "@/common/phoneNumbers";
import { sanitizeString } from "@/common/texts";
import { tidyPhoneNumber } from "@/common/tidyPhoneNumber";
import { usePassengerWrites } from "../delivery/usePassengerWrites";
import { getPersonalDataState, isPaxInfant } from "../passengers/passengerRules";
import { applyPersonalData } from "./applyPersonalData";
import { type ContactValidation, PHONE_NUMBER, validateField } from "./passengerContactSchema";

/** What the passenger enters stays until the form closes, whatever becomes of the attempts to save it. */
export const usePersonalDataForm = (deliveryId: string, paxId: string) => {
  const { passenger: edited, selectedPax, ...writes } = usePassengerWrites({ deliveryId, paxId });
  const isInfant = isPaxInfant(edited);
  const { shouldDisplayNationalityInput, shouldDisplayCountryOfResidenceInput } =
    getPersonalDataState(edited);

  const [email, setEmail] = useState(() => edited?.contactEmailAddress?.trim() ?? "");
  const [phoneNumber, setPhoneNumber] = useState(() =>
    normalizePhoneNumber(edited?.contactPhoneNumber?.trim() ?? ""),
  );
  const [nationality, setNationality] = useState(edited?.nationality ?? "");
  const [countryOfResidence, setCountryOfResidence] = useState(edited?.countryOfResidence ?? "");
  const [isForAllPassengers, setIsForAllPassengers] = useState(false);
  const [validationError, setValidationError] = useState<ContactValidation>({});

  const changeHandlers = {
    email: (text: string) => {
      const value = sanitizeString(text);
      setEmail(value);
      validateField("email", value.trim(), setValidationError);
    },
    phone: (text: string) => {
      const value = normalizePhoneNumber(
        sanitizeString(parseAutoFilledPhoneNumber(phoneNumber, text)),
      );
      setPhoneNumber(value);
      validateField("phone", tidyPhoneNumber(value, PHONE_NUMBER), setValidationError);
    },
    nationality: setNationality,
    countryOfResidence: setCountryOfResidence,
  };

  const { emailValidationError, phoneValidationError } = validationError;
  const areContactDataValid =
    !emailValidationError && !phoneValidationError && email !== "" && phoneNumber !== "";

  const handleSave = (onSaved: () => void) => {
    if (!edited) return;
    const entry = {
      edited,
      // Phones put a blank behind what they fill in.
      email: email.trim(),
      phoneNumber: tidyPhoneNumber(phoneNumber, PHONE_NUMBER),
      countries: {
        ...(shouldDisplayNationalityInput && { nationality }),
        ...(shouldDisplayCountryOfResidenceInput && { countryOfResidence }),
      },
    };
    if (isForAllPassengers) {
      writes.savePassengers(
        writes.pax.map((one) => (one.selected ? applyPersonalData(one, entry) : one)),
        onSaved,
      );
    } else {
      writes.savePassenger(applyPersonalData(edited, entry), onSaved);
    }
  };

  return {
    paxCount: selectedPax.length,
    selectedPaxFullName: writes.passengerName,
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
    paxMutationErrorCode: writes.errorCode,
    canSave: writes.canSave,
    displayPersonalDataSection:
      shouldDisplayNationalityInput || shouldDisplayCountryOfResidenceInput,
    displayContactDataSection: !isInfant,
    shouldDisplayNationalityInput,
    shouldDisplayCountryOfResidenceInput,
  };
};

export type PersonalDataForm = ReturnType<typeof usePersonalDataForm>;

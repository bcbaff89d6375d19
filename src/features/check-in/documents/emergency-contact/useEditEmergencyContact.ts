import { useState } from "react";
import { useForm } from "react-hook-form";
import { parseAutoFilledPhoneNumber } from "@/common/phoneNumbers";
import { sanitizeString } from "@/common/texts";
import { tidyPhoneNumber } from "@/common/tidyPhoneNumber";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax, EmergencyContact } from "@/services/backend/delivery/paxRecords";
import { logger } from "@/services/platform/logging";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import { isInfoRequiredForPax } from "../../flow/stepOrder";
import { isPaxInfant } from "../../passengers/passengerRules";

export const EmergencyContactInput = {
  Name: "emergency_contact_name",
  LastName: "emergency_contact_last_name",
  PhoneNumber: "phone_number",
} as const;
export type EmergencyContactInput =
  (typeof EmergencyContactInput)[keyof typeof EmergencyContactInput];

const { Name, LastName, PhoneNumber } = EmergencyContactInput;

/** The service takes digits only, while phones fill in "+49…". */
const withoutPlus = (phoneNumber: string) => phoneNumber.replace(/^\s*\+/, "00");

const PHONE_NUMBER = /^\d{6,16}$/;
const getDigits = (text: string) => withoutPlus(tidyPhoneNumber(text, PHONE_NUMBER));
const isPhoneNumber = (text: string) => PHONE_NUMBER.test(getDigits(text));

const getFormValues = (contact: EmergencyContact | undefined) => ({
  [Name]: contact?.firstName ?? "",
  [LastName]: contact?.lastName ?? "",
  [PhoneNumber]: withoutPlus(contact?.phoneNumber ?? ""),
});

/** Whoever travels along and is asked for a contact, too. */
const takesSharedContact = (passenger: DeliveryPax) =>
  passenger.selected &&
  !isPaxInfant(passenger) &&
  isInfoRequiredForPax(StackScreen.OCIEmergencyContact, passenger);

export const useEditEmergencyContact = (params: PassengerParams) => {
  const { t } = useCmsTranslation();
  const writes = usePassengerWrites(params);
  const { pax, selectedPax, passenger, savePassenger, savePassengers } = writes;

  const storedContact = passenger?.emergencyContact;
  const givenContact = storedContact?.declined ? undefined : storedContact;
  const storedValues = getFormValues(givenContact);
  const { watch, setValue } = useForm({
    defaultValues: storedValues,
    values: givenContact && storedValues,
  });
  const values = watch();
  const phoneNumber = values[PhoneNumber];
  const [isForAllPassengers, setIsForAllPassengers] = useState(false);

  const changePhoneNumber = (text: string) =>
    setValue(PhoneNumber, sanitizeString(parseAutoFilledPhoneNumber(phoneNumber, text)));

  const handleSave = (onSaved: () => void) => {
    if (!passenger) return;
    const emergencyContact = {
      firstName: sanitizeString(values[Name]),
      lastName: sanitizeString(values[LastName]),
      phoneNumber: getDigits(phoneNumber),
      declined: false,
      countryCode: "USA",
    };
    if (isForAllPassengers) {
      savePassengers(
        pax.map((one) => (takesSharedContact(one) ? { ...one, emergencyContact } : one)),
        onSaved,
      );
    } else {
      savePassenger({ ...passenger, emergencyContact }, onSaved);
    }
  };

  const handleDelete = (onDeleted: () => void) => {
    if (!passenger) return;
    const { emergencyContact: _deleted, ...rest } = passenger;
    savePassenger(
      rest,
      () => {
        logger.info("Emergency contact deleted for passenger");
        onDeleted();
      },
      (error) => logger.error("Error deleting emergency contact:", error),
    );
  };

  return {
    emergencyContactName: values[Name],
    emergencyContactLastName: values[LastName],
    phoneNumber,
    hasExistingEmergencyContact: Object.values(storedValues).some(Boolean),
    isFormValid: isPhoneNumber(phoneNumber) && values[Name] !== "" && values[LastName] !== "",
    isForAllPassengers,
    setIsForAllPassengers,
    isMutationPending: writes.isMutationPending,
    paxMutationErrorCode: writes.errorCode,
    canSave: writes.canSave,
    phoneValidationError:
      phoneNumber.trim() === "" || isPhoneNumber(phoneNumber)
        ? ""
        : t("emergencyContactInput/malformedPhoneNumber"),
    selectedPaxFullName: writes.passengerName,
    paxCount: selectedPax.length,
    handleSave,
    handleDelete,
    handleChange: (field: EmergencyContactInput) =>
      field === PhoneNumber ? changePhoneNumber : (text: string) => setValue(field, text),
  };
};

/*
 * Keeps the state of the passenger form. Only what the user changed is stored; each render lays it
 * over the passenger from the cart, and the name checks, canSave and createUpdate all work on that
 * merged result. A cart that arrives or changes later therefore fills untouched fields without
 * overwriting entered ones.
 */
import { useState } from "react";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import type { CartPax } from "@/services/backend/cart/records";
import { findNameMistake, nameRules } from "../nameRules";
import { formDataToCartPax, type PassengerDetailsFormData } from "./formDataToCartPax";

/** What the cart holds, with what was entered laid over it, so that no answer takes that away. */
export const usePassengerDetailsForm = (passenger: CartPax | undefined) => {
  // A key set to undefined here still wins in the spread below, so a field can be emptied although
  // the cart holds a value.
  const [entered, setEntered] = useState<Partial<PassengerDetailsFormData>>({});
  const { paxTypeId, firstName = "", middleName = "", lastName = "" } = passenger ?? {};
  // Without a passenger or a type, the form treats the person as an adult.
  const isAdult = (paxTypeId ?? PaxTypeId.ADULT) === PaxTypeId.ADULT;

  const formData: PassengerDetailsFormData = {
    firstName,
    middleName,
    lastName,
    gender: passenger?.gender,
    title: isAdult ? passenger?.title : undefined,
    dateOfBirth: passenger?.dateOfBirth,
    ...entered,
  };

  const firstNameError = findNameMistake(nameRules.givenNames, formData.firstName);
  const lastNameError = findNameMistake(nameRules.lastName, formData.lastName);

  return {
    formData,
    firstNameError,
    lastNameError,
    isAdult,
    // Merges into the current state, so two changes made before the next render both survive.
    change: (changes: Partial<PassengerDetailsFormData>) =>
      setEntered((current) => ({ ...current, ...changes })),
    canSave: Boolean(
      formData.firstName.trim() &&
        formData.lastName.trim() &&
        !firstNameError &&
        !lastNameError &&
        formData.gender &&
        formData.dateOfBirth,
    ),
    createUpdate: () => formDataToCartPax({ paxTypeId, formData, isAdult }),
  };
};

export type PassengerDetailsForm = ReturnType<typeof usePassengerDetailsForm>;

import { zodResolver } from "@hookform/resolvers/zod";
import { useEffect, useState } from "react";
import { useForm } from "react-hook-form";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import { findDocumentByType } from "../documentRules";
import { createTravelDocumentForm, type TravelDocumentForm } from "./createTravelDocumentForm";
import { isTravelDocumentFilled, removePassport } from "./passportRules";
import { applyTypedPassport, getStoredPassport } from "./typedPassport";

/** The form for the first passport of a passenger, with the ways to save and to delete it. */
export const useTravelDocumentManual = (params: PassengerParams, onDone: () => void) => {
  const { t } = useCmsTranslation();
  const { passenger, savePassenger, isMutationPending, errorCode } = usePassengerWrites(params);
  const [schema] = useState(() => createTravelDocumentForm(t));
  const { control, formState, getValues, handleSubmit, setFocus, setValue } =
    useForm<TravelDocumentForm>({
      mode: "onTouched",
      resolver: zodResolver(schema),
      defaultValues: getStoredPassport(passenger),
    });

  // What is on file may break the rules, too, and would hold the form back without a word.
  useEffect(() => {
    for (const name of ["givenNames", "lastName", "documentNumber"] as const) {
      const text = getValues(name);
      if (text) setValue(name, text, { shouldTouch: true, shouldValidate: true });
    }
  }, [getValues, setValue]);

  const isComplete = passenger !== undefined && isTravelDocumentFilled(passenger);

  return {
    control,
    setFocus,
    isFormValid: formState.isValid,
    /** Also offers to delete what is stored. */
    isComplete,
    /** A scanned passport is only shown; saved again, it can be changed. */
    isReadOnly:
      isComplete && Boolean(findDocumentByType(passenger, DocumentType.PASSPORT)?.scanned),
    storedNationality: passenger?.nationality,
    isMutationPending,
    errorCode,
    handleSave: handleSubmit((form) => {
      if (passenger) savePassenger(applyTypedPassport(passenger, form), onDone);
    }),
    handleDelete: () => {
      if (!passenger) return;
      savePassenger({ ...passenger, regulatoryDocuments: removePassport(passenger) }, onDone);
    },
  };
};

export type TravelDocumentManual = ReturnType<typeof useTravelDocumentManual>;

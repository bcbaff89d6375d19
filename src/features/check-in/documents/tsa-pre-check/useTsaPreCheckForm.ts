/*
 * Holds the input of the form for one passenger's two numbers, checks it on each render and writes
 * it back into the passenger's regulatory documents. The stored numbers are the starting values
 * and also the baseline for telling whether anything changed. Typing goes through handleChange,
 * and saving through handleSave, which passes a complete passenger record to usePassengerWrites.
 */
import { useState } from "react";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { DocumentType } from "@/services/backend/delivery/enumerations";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import {
  getKnownTravelerNumber,
  getRedressNumber,
  isKnownTravelerNumber,
  isRedressNumber,
} from "../documentRules";

export const TsaPreCheckFormInput = {
  KnownTravelerNumber: "known_traveler_number",
  RedressNumber: "redress_number",
} as const;
export type TsaPreCheckFormInput = (typeof TsaPreCheckFormInput)[keyof typeof TsaPreCheckFormInput];

const { KnownTravelerNumber, RedressNumber } = TsaPreCheckFormInput;

/** The message's content key, or nothing for a right number or none. */
const validateTsaField = (value: string, kind: "ktn" | "redress") => {
  // "TT12345678" passes with ten characters, and lower case passes, too; "TT-123456" fails for its
  // hyphen.
  const pattern = { ktn: /^[A-Za-z\d]{9,10}$/, redress: /^\d{7}$/ }[kind];
  const number = value.trim();
  return number === "" || pattern.test(number) ? undefined : `tsa/${kind}/error/invalid_format`;
};

export const useTsaPreCheckForm = (params: PassengerParams) => {
  const { t } = useCmsTranslation();
  const { passenger, passengerName, savePassenger, canSave, ...progress } =
    usePassengerWrites(params);
  // Taken once, on the first render. A delivery that is refreshed while the form is open neither
  // overwrites the input nor moves the baseline.
  const [storedValues] = useState(() => ({
    [KnownTravelerNumber]: (passenger && getKnownTravelerNumber(passenger)) ?? "",
    [RedressNumber]: (passenger && getRedressNumber(passenger)) ?? "",
  }));
  const [values, setValues] = useState(storedValues);

  const knownTravelerNumber = values[KnownTravelerNumber];
  const redressNumber = values[RedressNumber];
  const knownTravelerNumberError = validateTsaField(knownTravelerNumber, "ktn");
  const redressNumberError = validateTsaField(redressNumber, "redress");
  // Blanks at the ends don't count as a change, but letter case does: "tt12345678" differs from a
  // stored "TT12345678".
  const hasNewDataBeenEntered = [KnownTravelerNumber, RedressNumber].some(
    (field) => values[field].trim() !== storedValues[field].trim(),
  );

  /** Numbers that were emptied go; all other documents stay. */
  const handleSave = (onSaved: () => void) => {
    // Without a passenger nothing is written and onSaved isn't called. The numbers aren't checked
    // again here, so the caller has to hold saving back until isSaveEnabled is true.
    if (!passenger) return;
    const { regulatoryDocuments = [] } = passenger;
    // Trimmed as in the check, so what is stored is what was validated. An emptied field becomes
    // "" and is filtered out below.
    const numbers = [
      {
        documentType: DocumentType.KNOWN_TRAVELLER,
        documentNumber: knownTravelerNumber.trim().toUpperCase(),
      },
      { documentType: DocumentType.REDRESS_NUMBER, documentNumber: redressNumber.trim() },
    ];
    // Old entries of both kinds are removed before the new ones are appended; otherwise a changed
    // number would stand beside its predecessor.
    savePassenger(
      {
        ...passenger,
        regulatoryDocuments: [
          ...regulatoryDocuments.filter(
            (document) => !isKnownTravelerNumber(document) && !isRedressNumber(document),
          ),
          ...numbers.filter(({ documentNumber }) => documentNumber !== ""),
        ],
      },
      onSaved,
    );
  };

  return {
    selectedPaxFullName: passengerName,
    knownTravelerNumber,
    redressNumber,
    knownTravelerNumberValidationError: t(knownTravelerNumberError),
    redressNumberValidationError: t(redressNumberError),
    // Takes the field first and returns the handler for its text. The updater form keeps the other
    // field's latest input when both change before the next render.
    handleChange: (field: TsaPreCheckFormInput) => (text: string) =>
      setValues((current) => ({ ...current, [field]: text })),
    handleSave,
    isSaveEnabled:
      !knownTravelerNumberError && !redressNumberError && hasNewDataBeenEntered && canSave,
    isMutationPending: progress.isMutationPending,
    paxMutationErrorCode: progress.errorCode,
  };
};

/*
 * Binds the shared country field to the passport form, with the three-letter code as the value
 * that is shown and stored. It translates the label itself, so callers pass the key, which also
 * serves as the identity tag.
 */
import { type Control, useController } from "react-hook-form";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { CountryField } from "@/ui/forms/CountryField";
import type { TravelDocumentForm } from "./createTravelDocumentForm";

interface PassportCountryFieldProps {
  control: Control<TravelDocumentForm>;
  name: "issuingCountryCode" | "nationality";
  /** A text key. */
  label: string;
  readOnly?: boolean;
  disabled?: boolean;
}

export const PassportCountryField = ({
  control,
  name,
  label,
  ...state
}: PassportCountryFieldProps) => {
  const { t } = useCmsTranslation();
  const { field } = useController({ control, name });

  return (
    <CountryField
      {...state}
      codeName="isoCode3L"
      label={t(label, true)}
      identityTag={label}
      value={field.value}
      onSelect={field.onChange}
    />
  );
};

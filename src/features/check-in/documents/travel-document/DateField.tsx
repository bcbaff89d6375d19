/*
 * Ties a date picker to one date of the passport form: the picker starts from the field's value
 * and writes each change back to it.
 */
import { type Control, useController } from "react-hook-form";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { DatePicker } from "@/ui/components/DatePicker";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { TravelDocumentForm } from "./createTravelDocumentForm";

interface DateFieldProps {
  control: Control<TravelDocumentForm>;
  name: "dateOfBirth" | "expiryDate";
  /** A text key. */
  label: string;
  /**
   * Left out for the expiry date, which may lie in the future.
   */
  maximumDate?: string;
  readOnly: boolean;
  disabled: boolean;
  testID: string;
}

export const DateField = ({ control, name, label, testID, ...picker }: DateFieldProps) => {
  const { t } = useCmsTranslation();
  // Registers the field with the form under this name.
  const { field } = useController({ control, name });

  return (
    <DatePicker
      {...picker}
      label={t(label, true)}
      identityTag={label}
      initialDate={field.value}
      onDateChange={field.onChange}
      testID={generateTestID(["document_add_manual_modal", testID])}
    />
  );
};

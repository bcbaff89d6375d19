import { isBrowser } from "@/services/platform/platform";

interface FieldDescription {
  fieldID: string;
  label?: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
}

/** On the phone the frame speaks for the field; in the browser the field has to say it all itself. */
export const describeField = ({ fieldID, label, hint, error, disabled }: FieldDescription) => {
  if (!isBrowser) return {};
  const descriptions = [hint && `${fieldID}_hint`, error && `${fieldID}_error`].filter(Boolean);
  return {
    id: fieldID,
    "aria-label": label,
    "aria-describedby": descriptions.join(" ") || undefined,
    "aria-invalid": Boolean(error),
    "aria-disabled": disabled,
  };
};

import { useTranslation } from "react-i18next";
import { getAccessibilityInputLabel } from "@/ui/components/accessibility";
import { TextInput, type TextInputProps } from "@/ui/components/TextInput";

interface DocumentTextInputProps
  extends Omit<TextInputProps, "accessibilityLabel" | "accessibilityHint"> {
  label: string;
  value: string;
}

/** A text field of a document modal. */
export const DocumentTextInput = (props: DocumentTextInputProps) => {
  const { t } = useTranslation();
  return (
    <TextInput
      {...props}
      accessibilityLabel={getAccessibilityInputLabel(t, props.label)}
      accessibilityHint={props.value}
    />
  );
};

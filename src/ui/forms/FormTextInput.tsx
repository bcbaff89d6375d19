import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from "react-hook-form";
import { TextInput, type TextInputProps } from "@/ui/components/TextInput";

interface FormTextInputProps<Values extends FieldValues, Output>
  extends Omit<TextInputProps, "value" | "defaultValue" | "error" | "ref"> {
  control: Control<Values, unknown, Output>;
  name: FieldPathByValue<Values, string | undefined>;
  /** Gives what the form keeps of a typed text. */
  format?: (text: string) => string;
}

/** The text field of a form that `react-hook-form` holds; the first wrong one gets the focus. */
export const FormTextInput = <Values extends FieldValues, Output>({
  control,
  name,
  format = (text) => text,
  onChangeText,
  onBlur,
  ...props
}: FormTextInputProps<Values, Output>) => {
  const { field, fieldState } = useController({ control, name });

  return (
    <TextInput
      {...props}
      ref={field.ref}
      value={field.value}
      error={fieldState.error?.message}
      onChangeText={(typed) => {
        const text = format(typed);
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
    />
  );
};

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
}

/** The text field of a form that `react-hook-form` holds; the first wrong one gets the focus. */
export const FormTextInput = <Values extends FieldValues, Output>({
  control,
  name,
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
      onChangeText={(text) => {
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

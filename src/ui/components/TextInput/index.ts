export { SimpleTextInput, type SimpleTextInputProps } from "./SimpleTextInput";
export { TextInput, type TextInputProps } from "./TextInput";

export { describeField } from "./describeField";
export { SimpleTextInput, type SimpleTextInputProps } from "./SimpleTextInput";
export { TextInput, type TextInputProps } from "./TextInput";

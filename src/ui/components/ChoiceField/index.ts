export { ChoiceField, type ChoiceFieldProps } from "./ChoiceField";
export { ChosenValue } from "./ChosenValue";
export { useChoiceLabel } from "./useChoiceLabel";

export { ChoiceField } from "./ChoiceField";
export { ChosenValue } from "./ChosenValue";
export { useChoiceLabel } from "./useChoiceLabel";

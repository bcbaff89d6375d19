export { ChoiceField } from "./ChoiceField";
export { ChosenValue } from "./ChosenValue";

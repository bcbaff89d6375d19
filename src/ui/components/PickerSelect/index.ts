export { PickerSelect } from "./PickerSelect";

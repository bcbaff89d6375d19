export { PickerSelect, type PickerSelectProps, type SelectItem } from "./PickerSelect";

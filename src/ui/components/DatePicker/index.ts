export { getNextDay } from "./calendar/getNextDay";
export { DatePicker, type DatePickerProps } from "./DatePicker";

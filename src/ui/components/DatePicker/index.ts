export { DatePicker } from "./DatePicker";

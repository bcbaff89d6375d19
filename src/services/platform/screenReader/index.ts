export { focusScreenReader } from "./focusScreenReader";
export { isScreenReaderEnabled } from "./isScreenReaderEnabled";

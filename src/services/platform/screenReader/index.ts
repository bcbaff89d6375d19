export { isScreenReaderEnabled } from "./isScreenReaderEnabled";

export { clean } from "./clean";
export { cleanText } from "./cleanText";
export {
  recordAttributes,
  recordCrash,
  recordEvent,
  recordLogLine,
  setCrashCollectionEnabled,
} from "./records";
export { isHttpError } from "./summarizeHttpError";

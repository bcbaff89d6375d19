export { clean } from "./clean";
export { cleanText } from "./cleanText";
export {
  recordAttributes,
  recordCrash,
  recordEvent,
  recordLogLine,
  setCrashCollectionEnabled,
  setEventCollectionEnabled,
} from "./records";
export { digestSecret, type SecretDigest } from "./SecretDigest";
export { cleanAddress, isHttpError } from "./summarizeHttpError";

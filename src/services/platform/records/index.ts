export { clean } from "./clean";
export { cleanText } from "./cleanText";
export { setCrashCollectionEnabled, setEventCollectionEnabled } from "./collectionSwitches";
export {
  recordAttributes,
  recordCrash,
  recordEvent,
  recordLogLine,
} from "./records";
export { digestSecret, type SecretDigest } from "./SecretDigest";
export { cleanAddress, isHttpError } from "./summarizeHttpError";

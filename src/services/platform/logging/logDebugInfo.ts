import { recordLogLine } from "../records";
import { unknownToString } from "./unknownToString";

/** Writes one line, the JSON list of all values. Nobody has to wait for it. */
export const logDebugInfo = async (...values: unknown[]): Promise<void> =>
  recordLogLine(unknownToString(values));

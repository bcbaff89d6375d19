export { digestSecret } from "../records";
export { logDebugInfo } from "./logDebugInfo";
export { type LogErrorParams, logError } from "./logError";
export { LogLevelSeverity, logger } from "./logger";
export { recordFailure } from "./recordFailure";
export { DebugAttribute, setDebugAttributes } from "./setDebugAttributes";
export { unknownToString } from "./unknownToString";

import {
  clean,
  cleanText,
  isHttpError,
  recordAttributes,
  recordCrash,
  recordLogLine,
  type SecretDigest,
} from "./records";

export { digestSecret } from "./records";

export interface LogErrorParams {
  /** Names the failed operation, as a path of names joined by ">" or a thunk type. */
  functionName: string;
  error?: unknown;
  additionalInfo?: unknown;
}

export const logError = ({ functionName, additionalInfo, error }: LogErrorParams): void =>
  recordCrash(
    functionName,
    JSON.stringify({
      message: `error while running ${functionName}`,
      additionalInfo: clean(additionalInfo),
      error: toErrorText(error),
    }),
  );

const toErrorText = (error: unknown): unknown => {
  if (isHttpError(error) && !error.response) return undefined;
  const cleaned = clean(error);
  return typeof error === "object" ? JSON.stringify(cleaned, null, 2) : cleaned;
};

/** Records what the wrapped work throws, and throws it on. */
export async function recordFailure<T>(functionName: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    logError({ functionName, error });
    throw error;
  }
}

export const DebugAttribute = {
  BOOKING_REF: "bookingRef",
  PUSH_TOKEN: "pushToken",
  TRACKING_STATUS: "trackingStatus",
  USERCENTRICS_SETTINGS_ID: "usercentricsSettingsId",
  USER_UID: "userUid",
  APP_TRACKING_TRANSPARENCY: "appTrackingTransparency",
  INSTALLATION_ID: "installationID",
} as const;
export type DebugAttribute = (typeof DebugAttribute)[keyof typeof DebugAttribute];

export const setDebugAttributes = async (
  attributes: Partial<Record<DebugAttribute, string | SecretDigest>>,
): Promise<void> => {
  try {
    await recordAttributes(attributes);
  } catch (error) {
    logError({ functionName: "setDebugAttributes", error });
  }
};

/** A cleaned text for any value, also for one that JSON can't hold. */
export const unknownToString = (value: unknown): string => {
  if (isHttpError(value)) {
    return JSON.stringify({ message: cleanText(value.message), ...(clean(value) as object) });
  }
  if (value instanceof Error) return cleanText(value.message);
  const isOwnText = value instanceof String || value instanceof Date;
  if (typeof value === "object" && !isOwnText) return JSON.stringify(clean(value));
  return cleanText(String(value));
};

/** Writes one line, the JSON list of all values. Nobody has to wait for it. */
export const logDebugInfo = async (...values: unknown[]): Promise<void> =>
  recordLogLine(unknownToString(values));

export const LogLevelSeverity = { info: 1, warn: 2, error: 3 } as const;
export type LogLevelSeverity = (typeof LogLevelSeverity)[keyof typeof LogLevelSeverity];

interface Subscription {
  id: string;
  /** The lowest severity that the callback wants to hear of. */
  severity: LogLevelSeverity;
  callback: (message: string, ...extraValues: unknown[]) => void;
}

const subscriptions = new Map<string, Subscription>();

const write =
  (severity: LogLevelSeverity) =>
  (message: string, ...extraValues: unknown[]): void => {
    const listeners = [...subscriptions.values()].filter((one) => severity >= one.severity);
    if (listeners.length === 0) return;

    const cleanedValues = extraValues.map(clean);
    for (const { id, callback } of listeners) {
      try {
        callback(cleanText(message), ...cleanedValues);
      } catch (error) {
        logError({ functionName: `logger>${id}`, error });
      }
    }
  };

/** Lines for developers; they go nowhere but to the subscribers. */
export const logger = {
  info: write(LogLevelSeverity.info),
  warn: write(LogLevelSeverity.warn),
  error: write(LogLevelSeverity.error),
  /** A later subscription with the same id takes the place of the earlier one. */
  subscribe: (subscription: Subscription): void => {
    subscriptions.set(subscription.id, subscription);
  },
};

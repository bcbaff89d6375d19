import { clean, cleanText } from "../records";
import { logError } from "./logError";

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

/*
 * Ties crash reporting to the user's consent: collection is switched first, and with consent the
 * logger's lines are then passed on to the records, each joined with its extra values into one
 * text.
 */
import { LogLevelSeverity, logError, logger } from "../logging";
import { recordLogLine, setCrashCollectionEnabled } from "../records";
import { ConsentTemplate, hasConsent, type ServiceConsent } from "./ServiceConsent";

export const createLogLine = (message: string, extraValues: unknown[]): string => {
  if (extraValues.length === 0) return message;
  try {
    // The message "seat" with the values 1 and "a" becomes: seat, [1,"a"].
    return `${message}, ${JSON.stringify(extraValues)}`;
  } catch (error) {
    logError({ functionName: "hookIntoLogging>createMessage", error });
    return message;
  }
};

/** Lines written after the consent has been withdrawn again don't leave the device. */
const hookIntoLogging = () =>
  logger.subscribe({
    id: "crashlytics",
    severity: LogLevelSeverity.info,
    callback: (message, ...extraValues) => recordLogLine(createLogLine(message, extraValues)),
  });

export const setCrashlyticsEnabledByConsent = async (consents: ServiceConsent[]): Promise<void> => {
  const isAllowed = hasConsent(consents, ConsentTemplate.CRASH_REPORTS);
  try {
    await setCrashCollectionEnabled(isAllowed);
    // Comes after the switch, so a failure there doesn't subscribe.
    if (isAllowed) hookIntoLogging();
  } catch (error) {
    logError({ functionName: "setCrashlyticsEnabledByConsent", error });
  }
};

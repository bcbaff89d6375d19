/*
 * Combines the stored analytics consent with the platform's tracking permission into one yes or
 * no, and notes both in the debug attributes. On Android the consent alone decides.
 */
import { DebugAttribute, setDebugAttributes } from "../logging";
import { trackingPermission } from "../permissions";
import { isAndroid } from "../platform";
import { checkPermission } from "./checkPermission";
import { readConsentStatus } from "./consentService";
import { ConsentTemplate, hasConsent } from "./ServiceConsent";

/**
 * Only "denied" leads to a request; any other result is returned without asking.
 */
const askForPermission = async () => {
  const result = await trackingPermission.check();
  return result === "denied" ? trackingPermission.request() : result;
};

/** Whether user and platform allow tracking; iOS asks the user when that is still open. */
export const appShouldTrackUser = async (): Promise<boolean> => {
  const { shouldCollectConsent, consents } = await readConsentStatus();
  // While the consent is still to be collected, nobody is asked for the permission and no
  // attribute is set.
  if (shouldCollectConsent) return false;

  const isConsentGiven = hasConsent(consents, ConsentTemplate.ANALYTICS);
  const consentAttribute = {
    [DebugAttribute.TRACKING_STATUS]: isConsentGiven ? "granted" : "denied",
  };
  if (isAndroid) {
    await setDebugAttributes(consentAttribute);
    return isConsentGiven;
  }

  // Reached also with the consent refused, so the attributes show both answers.
  const permission = await checkPermission("appShouldTrackUser", askForPermission);
  await setDebugAttributes({
    ...consentAttribute,
    [DebugAttribute.APP_TRACKING_TRANSPARENCY]: permission,
  });
  return isConsentGiven && permission === "granted";
};

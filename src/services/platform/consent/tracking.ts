import { DebugAttribute, logError, setDebugAttributes } from "../logging";
import { isHeld, type PermissionResult, trackingPermission } from "../permissions";
import { isAndroid } from "../platform";
import { denyAllConsents, readConsentStatus } from "./consentService";
import { setCrashlyticsEnabledByConsent } from "./crashReports";
import { ConsentTemplate, hasConsent } from "./ServiceConsent";

/** A permission that can't be found out counts as unavailable. */
const checkPermission = async (
  functionName: string,
  read: () => Promise<PermissionResult>,
): Promise<PermissionResult> => {
  try {
    return await read();
  } catch (error) {
    logError({ functionName, error });
    return "unavailable";
  }
};

/**
 * Whether the platform's permission allows tracking. Once that is refused no consent holds either; a
 * question that is still open, the platform's or the app's own, is left to the user.
 */
export const hasTrackingEnabled = async (): Promise<boolean> => {
  if (isAndroid) return true;

  const permission = await checkPermission("hasTrackingEnabled", trackingPermission.check);
  await setDebugAttributes({ [DebugAttribute.APP_TRACKING_TRANSPARENCY]: permission });
  if (isHeld(permission)) return true;
  if (permission === "denied") return false;

  const { shouldCollectConsent } = await readConsentStatus();
  if (!shouldCollectConsent) await setCrashlyticsEnabledByConsent(await denyAllConsents());
  return false;
};

const askForPermission = async () => {
  const result = await trackingPermission.check();
  return result === "denied" ? trackingPermission.request() : result;
};

/** Whether user and platform allow tracking; iOS asks the user when that is still open. */
export const appShouldTrackUser = async (): Promise<boolean> => {
  const { shouldCollectConsent, consents } = await readConsentStatus();
  if (shouldCollectConsent) return false;

  const isConsentGiven = hasConsent(consents, ConsentTemplate.ANALYTICS);
  const consentAttribute = {
    [DebugAttribute.TRACKING_STATUS]: isConsentGiven ? "granted" : "denied",
  };
  if (isAndroid) {
    await setDebugAttributes(consentAttribute);
    return isConsentGiven;
  }

  const permission = await checkPermission("appShouldTrackUser", askForPermission);
  await setDebugAttributes({
    ...consentAttribute,
    [DebugAttribute.APP_TRACKING_TRANSPARENCY]: permission,
  });
  return isConsentGiven && permission === "granted";
};

import { DebugAttribute, setDebugAttributes } from "../logging";
import { isHeld, trackingPermission } from "../permissions";
import { isAndroid } from "../platform";
import { checkPermission } from "./checkPermission";
import { denyAllConsents, readConsentStatus } from "./consentService";
import { setCrashlyticsEnabledByConsent } from "./setCrashlyticsEnabledByConsent";

/**
 * Whether the platform's permission allows tracking. Without it no consent holds either; a user who
 * hasn't been asked yet is still to be asked, though.
 */
export const hasTrackingEnabled = async (): Promise<boolean> => {
  if (isAndroid) return true;

  const permission = await checkPermission("hasTrackingEnabled", trackingPermission.check);
  await setDebugAttributes({ [DebugAttribute.APP_TRACKING_TRANSPARENCY]: permission });
  if (isHeld(permission)) return true;

  const { shouldCollectConsent } = await readConsentStatus();
  if (!shouldCollectConsent) await setCrashlyticsEnabledByConsent(await denyAllConsents());
  return false;
};

/*
 * Adds details such as the booking reference to the records. A failure is logged and not thrown,
 * so callers needn't handle one.
 */
import { recordAttributes, type SecretDigest } from "../records";
import { logError } from "./logError";

export const DebugAttribute = {
  BOOKING_REF: "bookingRef",
  PUSH_TOKEN: "pushToken",
  TRACKING_STATUS: "trackingStatus",
  USERCENTRICS_SETTINGS_ID: "usercentricsSettingsId",
  USER_UID: "userUid",
  APP_TRACKING_TRANSPARENCY: "appTrackingTransparency",
  INSTALLATION_ID: "installationID",
} as const;
/**
 * The union of the values, such as "bookingRef", not of the keys.
 */
export type DebugAttribute = (typeof DebugAttribute)[keyof typeof DebugAttribute];

export const setDebugAttributes = async (
  attributes: Partial<Record<DebugAttribute, string | SecretDigest>>,
): Promise<void> => {
  try {
    // Without the await, a rejected promise would slip past the catch.
    await recordAttributes(attributes);
  } catch (error) {
    logError({ functionName: "setDebugAttributes", error });
  }
};

import { logError } from "../logging";
import { notificationPermission } from "./notificationPermission";
import { isHeld } from "./PermissionResult";

/** Whether the app may show notifications; never asks. */
export const checkNotificationPermission = async (): Promise<boolean> => {
  try {
    return isHeld(await notificationPermission.check());
  } catch (error) {
    logError({ functionName: "checkNotificationPermission", error });
    return false;
  }
};

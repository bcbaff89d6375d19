import { logError } from "../logging";
import { checkNotificationPermission } from "./checkNotificationPermission";
import { notificationPermission } from "./notificationPermission";
import { isHeld } from "./PermissionResult";

/** Whether the app may show notifications; asks the user when that is still open. */
export const requestNotificationPermission = async (): Promise<boolean> => {
  if (await checkNotificationPermission()) return true;
  try {
    return isHeld(await notificationPermission.request());
  } catch (error) {
    logError({ functionName: "requestNotificationPermission", error });
    return false;
  }
};

import { logError } from "./logging";
import { isHeld } from "./PermissionResult";
import { cameraPermission, notificationPermission } from "./systemPermissions";

export { isHeld, type PermissionResult } from "./PermissionResult";
export {
  cameraPermission,
  locationPermission,
  openAppSettings,
  trackingPermission,
} from "./systemPermissions";

/** Whether the app may use the camera; asks the user when that is still open. */
export const requestCameraPermission = async (): Promise<boolean> => {
  try {
    return isHeld(await cameraPermission.check()) || isHeld(await cameraPermission.request());
  } catch (error) {
    logError({ functionName: "requestCameraPermission", error });
    return false;
  }
};

/** Whether the app may show notifications; never asks. */
export const checkNotificationPermission = async (): Promise<boolean> => {
  try {
    return isHeld(await notificationPermission.check());
  } catch (error) {
    logError({ functionName: "checkNotificationPermission", error });
    return false;
  }
};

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

import { logError } from "../logging";
import { cameraPermission } from "./cameraPermission";
import { isHeld } from "./PermissionResult";

/** Whether the app may use the camera; asks the user when that is still open. */
export const requestCameraPermission = async (): Promise<boolean> => {
  try {
    return isHeld(await cameraPermission.check()) || isHeld(await cameraPermission.request());
  } catch (error) {
    logError({ functionName: "requestCameraPermission", error });
    return false;
  }
};

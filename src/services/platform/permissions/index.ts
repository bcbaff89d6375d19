export { cameraPermission } from "./cameraPermission";
export { checkNotificationPermission } from "./checkNotificationPermission";
export { locationPermission } from "./locationPermission";
export { openAppSettings } from "./openAppSettings";
export { isHeld, type PermissionResult } from "./PermissionResult";
export { requestCameraPermission } from "./requestCameraPermission";
export { requestNotificationPermission } from "./requestNotificationPermission";
export { trackingPermission } from "./trackingPermission";

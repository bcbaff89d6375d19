import type * as phone from "./notificationPermission";
import type { PermissionResult } from "./PermissionResult";

const results: Record<NotificationPermission, PermissionResult> = {
  granted: "granted",
  default: "denied",
  denied: "blocked",
};

const isSupported = () => "Notification" in window;

export const notificationPermission: typeof phone.notificationPermission = {
  check: async () => (isSupported() ? results[Notification.permission] : "unavailable"),
  request: async () =>
    isSupported() ? results[await Notification.requestPermission()] : "unavailable",
};

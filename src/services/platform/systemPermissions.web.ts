import { showDialog } from "./dialog";
import type { PermissionResult } from "./PermissionResult";
import type * as phone from "./systemPermissions";

const results: Record<PermissionState, PermissionResult> = {
  granted: "granted",
  prompt: "denied",
  denied: "blocked",
};

const query = async (name: "camera" | "geolocation"): Promise<PermissionResult> => {
  try {
    const { state } = await navigator.permissions.query({ name });
    return results[state];
  } catch {
    // Some browsers tell nothing until they are asked for the picture or the position itself.
    return "denied";
  }
};

export const cameraPermission: typeof phone.cameraPermission = {
  check: () => query("camera"),
  request: async () => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
      return "granted";
    } catch (error) {
      const isRefused = error instanceof DOMException && error.name === "NotAllowedError";
      return isRefused ? "blocked" : "unavailable";
    }
  },
};

/** Browsers ask when a page wants the position. One that can't be found out has been allowed, too. */
const askForPosition = () =>
  new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
    ),
  );

export const locationPermission: typeof phone.locationPermission = {
  check: () => query("geolocation"),
  request: async () => {
    const status = await query("geolocation");
    if (status !== "denied") return status;
    // A question that was only closed may be asked again.
    return (await askForPosition()) ? "granted" : query("geolocation");
  },
};

const notificationResults: Record<NotificationPermission, PermissionResult> = {
  granted: "granted",
  default: "denied",
  denied: "blocked",
};

const mayNotify = () => "Notification" in window;

export const notificationPermission: typeof phone.notificationPermission = {
  check: async () => (mayNotify() ? notificationResults[Notification.permission] : "unavailable"),
  request: async () =>
    mayNotify() ? notificationResults[await Notification.requestPermission()] : "unavailable",
};

/** Only iOS has such a permission. */
export const trackingPermission: typeof phone.trackingPermission = {
  check: async () => "granted",
  request: async () => "granted",
};

const hints = {
  de: {
    title: "Einstellungen",
    message:
      "Was diese Seite darf, legen Sie im Browser fest: über das Symbol neben der Adresse. Die Verbindung stellen Sie am Gerät ein.",
  },
  en: {
    title: "Settings",
    message:
      "Your browser decides what this page may do: press the icon beside the address. The connection is set up on your device.",
  },
};

/** Pages can't open a browser's settings, but they can tell where they are. */
export const openAppSettings: typeof phone.openAppSettings = () =>
  showDialog(document.documentElement.lang.startsWith("de") ? hints.de : hints.en);

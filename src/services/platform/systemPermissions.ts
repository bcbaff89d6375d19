import { Camera } from "expo-camera";
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from "expo-notifications";
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import { Linking } from "react-native";
import { logError } from "./logging";
import { type Permission, type PermissionResult, toPermissionResult } from "./PermissionResult";

export const cameraPermission: Permission = {
  check: async () => toPermissionResult(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermissionResult(await Camera.requestCameraPermissionsAsync()),
};

/** Where the device roughly is, while the app is in use. */
export const locationPermission: Permission = {
  check: async () => toPermissionResult(await getForegroundPermissionsAsync()),
  request: async () => toPermissionResult(await requestForegroundPermissionsAsync()),
};

/** iOS may deliver quietly without having asked, which doesn't count as granted. */
const toNotificationResult = (status: NotificationPermissionsStatus): PermissionResult =>
  status.ios?.status === IosAuthorizationStatus.PROVISIONAL ||
  status.ios?.status === IosAuthorizationStatus.EPHEMERAL
    ? "limited"
    : toPermissionResult(status);

export const notificationPermission: Permission = {
  check: async () => toNotificationResult(await getPermissionsAsync()),
  request: async () =>
    toNotificationResult(
      await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true } }),
    ),
};

let openTrackingQuestion: Promise<PermissionResult> | undefined;

const askForTracking = async () => {
  try {
    return toPermissionResult(await requestTrackingPermissionsAsync());
  } finally {
    openTrackingQuestion = undefined;
  }
};

/** Only iOS has such a permission. While the user is being asked, a check waits for the answer. */
export const trackingPermission: Permission = {
  check: async () =>
    openTrackingQuestion ?? toPermissionResult(await getTrackingPermissionsAsync()),
  request: () => {
    openTrackingQuestion ??= askForTracking();
    return openTrackingQuestion;
  },
};

/** Opens the app's page in the system settings. */
export const openAppSettings = (): void => {
  Linking.openSettings().catch((error: unknown) =>
    logError({ functionName: "openAppSettings", error }),
  );
};

import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import { type Permission, toPermissionResult } from "./PermissionResult";

/** Where the device roughly is, while the app is in use. */
export const locationPermission: Permission = {
  check: async () => toPermissionResult(await getForegroundPermissionsAsync()),
  request: async () => toPermissionResult(await requestForegroundPermissionsAsync()),
};

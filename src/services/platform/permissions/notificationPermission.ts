import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from "expo-notifications";
import { type Permission, type PermissionResult, toPermissionResult } from "./PermissionResult";

/** iOS may deliver quietly without having asked, which doesn't count as granted. */
const toResult = (status: NotificationPermissionsStatus): PermissionResult =>
  status.ios?.status === IosAuthorizationStatus.PROVISIONAL ||
  status.ios?.status === IosAuthorizationStatus.EPHEMERAL
    ? "limited"
    : toPermissionResult(status);

export const notificationPermission: Permission = {
  check: async () => toResult(await getPermissionsAsync()),
  request: async () =>
    toResult(await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true } })),
};

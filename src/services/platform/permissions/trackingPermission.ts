import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import { type Permission, type PermissionResult, toPermissionResult } from "./PermissionResult";

let openQuestion: Promise<PermissionResult> | undefined;

const ask = async () => {
  try {
    return toPermissionResult(await requestTrackingPermissionsAsync());
  } finally {
    openQuestion = undefined;
  }
};

/** Only iOS has such a permission. While the user is being asked, a check waits for the answer. */
export const trackingPermission: Permission = {
  check: async () => openQuestion ?? toPermissionResult(await getTrackingPermissionsAsync()),
  request: () => {
    openQuestion ??= ask();
    return openQuestion;
  },
};

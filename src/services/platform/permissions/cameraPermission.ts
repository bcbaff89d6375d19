import { Camera } from "expo-camera";
import { type Permission, toPermissionResult } from "./PermissionResult";

export const cameraPermission: Permission = {
  check: async () => toPermissionResult(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermissionResult(await Camera.requestCameraPermissionsAsync()),
};

import type * as phone from "./cameraPermission";
import type { PermissionResult } from "./PermissionResult";

const results: Record<PermissionState, PermissionResult> = {
  granted: "granted",
  prompt: "denied",
  denied: "blocked",
};

export const cameraPermission: typeof phone.cameraPermission = {
  check: async () => {
    try {
      const { state } = await navigator.permissions.query({ name: "camera" });
      return results[state];
    } catch {
      // Some browsers tell nothing until they are asked for the picture itself.
      return "denied";
    }
  },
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

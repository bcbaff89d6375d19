import type * as phone from "./locationPermission";
import type { PermissionResult } from "./PermissionResult";

const results: Record<PermissionState, PermissionResult> = {
  granted: "granted",
  prompt: "denied",
  denied: "blocked",
};

const check = async (): Promise<PermissionResult> => {
  try {
    const { state } = await navigator.permissions.query({ name: "geolocation" });
    return results[state];
  } catch {
    // Some browsers tell nothing until they are asked for the position itself.
    return "denied";
  }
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
  check,
  request: async () => {
    const status = await check();
    if (status !== "denied") return status;
    // A question that was only closed may be asked again.
    return (await askForPosition()) ? "granted" : check();
  },
};

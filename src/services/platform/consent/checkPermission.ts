import { logError } from "../logging";
import type { PermissionResult } from "../permissions";

/** A permission that can't be found out counts as unavailable. */
export const checkPermission = async (
  functionName: string,
  read: () => Promise<PermissionResult>,
): Promise<PermissionResult> => {
  try {
    return await read();
  } catch (error) {
    logError({ functionName, error });
    return "unavailable";
  }
};

/*
 * Defines the common results of a permission check and derives them from Expo's answers.
 */
import type { PermissionResponse } from "expo";

/** "denied" can still be asked for, "blocked" can't. */
export type PermissionResult = "granted" | "limited" | "denied" | "blocked" | "unavailable";

export interface Permission {
  /** Never asks the user. */
  check(): Promise<PermissionResult>;
  request(): Promise<PermissionResult>;
}

/**
 * Limited access counts as held.
 */
export const isHeld = (result: PermissionResult): boolean =>
  result === "granted" || result === "limited";

export const toPermissionResult = ({
  granted,
  canAskAgain,
}: Pick<PermissionResponse, "granted" | "canAskAgain">): PermissionResult => {
  // Looked at first: `canAskAgain` only matters when the permission isn't granted.
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
};

/**
 * Gives the failure classes of a request as values and as a type.
 */
export const QueryWithExtensionsErrorCode = {
  Timeout: "timeout",
  Offline: "offline",
  Other: "other",
} as const;

export type QueryWithExtensionsErrorCode =
  (typeof QueryWithExtensionsErrorCode)[keyof typeof QueryWithExtensionsErrorCode];

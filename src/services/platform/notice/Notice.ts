/**
 * Describes a brief message to the user and how long it may stay.
 */
export const NoticeDuration = { short: "short", long: "long" } as const;
export type NoticeDuration = (typeof NoticeDuration)[keyof typeof NoticeDuration];

export interface Notice {
  message: string;
  /** Only seen on iOS. */
  title: string;
  duration?: NoticeDuration;
}

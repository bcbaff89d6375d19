export const ErrorViewSize = {
  /** A banner above a form. */
  Small: 25,
  /** Fills its place. */
  Large: 80,
} as const;
export type ErrorViewSize = (typeof ErrorViewSize)[keyof typeof ErrorViewSize];

import type { TFunction } from "i18next";

/** Both texts that the namespace "accessibility" holds for a kind of element. */
export const getAccessibilityLabelAndHint = (
  key:
    | "bookingOptions"
    | "bookingSummaryCard"
    | "copyBagTag"
    | "copyReference"
    | "pagination"
    | "text",
  values: Record<string, unknown> | undefined,
  translate: TFunction,
) => ({
  accessibilityLabel: translate(`accessibility:${key}.label`, { ...values }),
  accessibilityHint: translate(`accessibility:${key}.hint`, { ...values }),
});

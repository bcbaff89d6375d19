import type { TFunction } from "i18next";
import { i18n } from "@/i18n/i18n";

/** Both texts that the namespace "accessibility" holds for a kind of element. */
export const getAccessibilityLabelAndHint = (
  key:
    | "bookingOptions"
    | "bookingSummaryCard"
    | "copyBagTag"
    | "copyReference"
    | "pagination"
    | "text",
  values?: Record<string, unknown>,
  translate: TFunction = i18n.t,
) => ({
  accessibilityLabel: translate(`accessibility:${key}.label`, { ...values }),
  accessibilityHint: translate(`accessibility:${key}.hint`, { ...values }),
});

import type { TFunction } from "i18next";
import { isSegmentCancelled } from "../flight-rules/isFlightCancelled";
import type { BookingSegment } from "../records/BookingJourney";
import { getFlightName } from "../records/getFlightName";

/** Names the flights that don't take place when others of the journey do. */
export const describeCancelled = (segments: readonly BookingSegment[], t: TFunction): string => {
  const cancelled = segments.filter(isSegmentCancelled);
  if (cancelled.length === 0) return "";
  const names = cancelled.map(getFlightName).join(", ");
  const text = t("general:msg_cancelled");
  return cancelled.length < segments.length ? `${names}: ${text}` : text;
};

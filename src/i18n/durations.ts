/*
 * Turns minutes or ISO 8601 durations into short texts in the active language, the latter by way
 * of total minutes.
 */
import { i18n } from "./i18n";

const MINUTES_PER_HOUR = 60;
const HOURS_PER_DAY = 24;
const NO_DURATION = "0 min";
/**
 * Without an end anchor, seconds are ignored; M means months before the T and minutes after it.
 */
const ISO_DURATION = /P(?:\d+Y)?(?:\d+M)?(?:(\d+)D)?(?:T(?:(\d+)H)?(?:(\d+)M)?)?/;

export const getFormattedDuration = (minutes: number) => {
  const hours = Math.floor(minutes / MINUTES_PER_HOUR);
  const rest = minutes % MINUTES_PER_HOUR;
  return [
    hours !== 0 && i18n.t("flight_duration_h", { hours }),
    rest !== 0 && i18n.t("flight_duration_m", { minutes: rest }),
  ]
    .filter(Boolean)
    .join(" ");
};

/** Days count as 24 hours; years and months have no fixed length and are left out. */
export const convertISO8601ToDuration = (duration: string) => {
  const [, days = 0, hours = 0, minutes = 0] =
    ISO_DURATION.exec(duration)?.map((part) => Number(part ?? 0)) ?? [];
  const total = (days * HOURS_PER_DAY + hours) * MINUTES_PER_HOUR + minutes;
  // Zero would otherwise come out as an empty text.
  return total ? getFormattedDuration(total) : NO_DURATION;
};

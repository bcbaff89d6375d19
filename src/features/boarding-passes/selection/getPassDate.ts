import { enUS } from "date-fns/locale/en-US";
import { STANDARD_CHECKIN_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";

/** The day of a flight time as boarding passes write it, such as "05MAR 2025". */
export const getPassDate = (flightTime: string): string =>
  getFormattedDateWithoutTimezone(flightTime, STANDARD_CHECKIN_DATE_FORMAT, enUS).toUpperCase();

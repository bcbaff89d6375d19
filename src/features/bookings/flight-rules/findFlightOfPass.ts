import { enUS } from "date-fns/locale/en-US";
import { STANDARD_CHECKIN_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import type { PassData } from "@/features/boarding-passes";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSegment } from "../records/BookingJourney";
import { getFlightSegments } from "../records/getFlightJourneys";
import { getFlightName } from "../records/getFlightName";

/** The day of a flight time as boarding passes write it, such as "05MAR 2025". */
export const getPassDate = (flightTime: string): string =>
  getFormattedDateWithoutTimezone(flightTime, STANDARD_CHECKIN_DATE_FORMAT, enUS).toUpperCase();

/** What a pass doesn't say contradicts nothing. */
const agrees = (said: string | null | undefined, expected: string) => !said || said === expected;

/** The flight of a pass in its booking; nothing when the booking doesn't hold it any more. */
export const findFlightOfPass = (
  { flight, originAirportCode, departureDate }: PassData,
  booking: BookingDetails | undefined,
): BookingSegment | undefined =>
  getFlightSegments(booking).find(
    (segment) =>
      getFlightName(segment) === flight &&
      agrees(originAirportCode, segment.origin) &&
      agrees(departureDate, getPassDate(segment.departure)),
  );

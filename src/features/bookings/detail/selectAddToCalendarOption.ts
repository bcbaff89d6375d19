/*
 * Turns flights into calendar events and adds them in a single call. The texts come from the i18n
 * instance, since no component is there to supply a hook.
 */
import { addSpacesBetween } from "@/common/texts";
import { getAirportName } from "@/i18n/airportNames";
import { i18n } from "@/i18n/i18n";
import type { CalendarEvent } from "@/services/platform/calendar";
import { addEventToCalendar } from "@/ui/components/addEventToCalendar";
import type { BookingSegment } from "../records/BookingJourney";

const describeFlight = ({
  carrier,
  flightNumber,
  origin,
  destination,
  departure,
  arrival,
}: BookingSegment): CalendarEvent => {
  const flight = addSpacesBetween([
    carrier && i18n.t(`carriers:${carrier}`),
    i18n.t("general:flight", { flightNumber: flightNumber ?? "" }).trim(),
  ]);
  return {
    title: `${flight}, ${i18n.t("general:to")} ${getAirportName(i18n.t, destination)} [${destination}]`,
    description: getAirportName(i18n.t, origin),
    startDate: departure,
    endDate: arrival,
  };
};

/** Adds an event for each of the flights, which the user is asked about only once. */
export const selectAddToCalendarOption = async (...segments: BookingSegment[]): Promise<void> => {
  // Without flights the calendar isn't touched. A failure passes on to the caller, who has to
  // report it.
  if (segments.length > 0) await addEventToCalendar(...segments.map(describeFlight));
};

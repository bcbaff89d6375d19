import { parseISO } from "date-fns/parseISO";
import type * as phone from "./calendar";
import { createRandomUuid } from "./randomness";

const MOST_BYTES_IN_A_LINE = 75;

const toMoment = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, "");

const escapeText = (text: string) => text.replace(/[\\;,]/g, "\\$&").replace(/\r\n|\r|\n/g, "\\n");

/** A longer line goes on in the next one, behind a blank. */
const fold = (line: string) => {
  let folded = "";
  let bytes = 0;
  for (const character of line) {
    const size = new TextEncoder().encode(character).length;
    if (bytes + size > MOST_BYTES_IN_A_LINE) {
      folded += "\r\n ";
      bytes = 1;
    }
    folded += character;
    bytes += size;
  }
  return folded;
};

const describeEvent = (
  { title, startDate, endDate, description, location }: phone.CalendarEvent,
  now: Date,
) => [
  "BEGIN:VEVENT",
  `UID:${createRandomUuid()}`,
  `DTSTAMP:${toMoment(now)}`,
  `DTSTART:${toMoment(parseISO(startDate))}`,
  `DTEND:${toMoment(parseISO(endDate))}`,
  `SUMMARY:${escapeText(title)}`,
  `DESCRIPTION:${escapeText(description)}`,
  ...(location ? [`LOCATION:${escapeText(location)}`] : []),
  "END:VEVENT",
];

/** The events as an iCalendar file (RFC 5545), which every calendar program can open. */
export const createCalendarFile = (
  events: readonly phone.CalendarEvent[],
  now = new Date(),
): string =>
  [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//Skarvo//Passenger App//EN",
    ...events.flatMap((event) => describeEvent(event, now)),
    "END:VCALENDAR",
    "",
  ]
    .map(fold)
    .join("\r\n");

const offerDownload = (name: string, file: Blob) => {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  // The browser reads the file only after this turn.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

/** Browsers reach no calendar, but downloaded events open in the user's own one. */
export const calendar: typeof phone.calendar = {
  permission: { check: async () => "granted", request: async () => "granted" },
  addEvents: async (events) =>
    offerDownload(
      `${events[0]?.title}.ics`,
      new Blob([createCalendarFile(events)], { type: "text/calendar" }),
    ),
};

import type * as phone from "./calendar";
import { createCalendarFile } from "./createCalendarFile";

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

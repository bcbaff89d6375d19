import { parseISO } from "date-fns/parseISO";
import {
  getCalendarPermissions,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from "expo-calendar";
import { createEventInCalendarAsync } from "expo-calendar/legacy";
import { type Permission, toPermissionResult } from "./PermissionResult";
import { selectByPlatform } from "./platform";

export interface CalendarEvent {
  title: string;
  /** ISO date-times; one with an offset is that very moment. */
  startDate: string;
  endDate: string;
  description: string;
  location?: string;
}

interface Calendar {
  /** Writing alone, where the platform tells it apart. */
  permission: Permission;
  /** Offers one event after the other in the calendar's own form, where the user saves it. */
  addEvents(events: readonly CalendarEvent[]): Promise<void>;
}

const WRITE_ONLY = true;

const addEvent = async ({ startDate, endDate, description, ...event }: CalendarEvent) => {
  const details = {
    ...event,
    notes: description,
    startDate: parseISO(startDate),
    endDate: parseISO(endDate),
  };
  await selectByPlatform<() => Promise<unknown>>({
    ios: () => getDefaultCalendarSync().addEventWithForm(details),
    // Android's form lets the user choose the calendar, which the other call wants to know before. In
    // a task of its own it would count as closed at once, and the next form would cover it.
    android: () => createEventInCalendarAsync(details, { startNewActivityTask: false }),
  })();
};

export const calendar: Calendar = {
  permission: {
    check: async () => toPermissionResult(await getCalendarPermissions(WRITE_ONLY)),
    request: async () => toPermissionResult(await requestCalendarPermissions(WRITE_ONLY)),
  },
  addEvents: async (events) => {
    for (const event of events) await addEvent(event);
  },
};

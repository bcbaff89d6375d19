import { parseISO } from "date-fns/parseISO";
import {
  getCalendarPermissions,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from "expo-calendar";
import { createEventInCalendarAsync } from "expo-calendar/legacy";
import { type Permission, toPermissionResult } from "../permissions/PermissionResult";
import { selectByPlatform } from "../platform";
import type { CalendarEvent } from "./CalendarEvent";

interface Calendar {
  /** Writing alone, where the platform tells it apart. */
  permission: Permission;
  /** Offers the event in the calendar's own form, where the user saves it. */
  addEvent(event: CalendarEvent): Promise<void>;
}

const WRITE_ONLY = true;

export const calendar: Calendar = {
  permission: {
    check: async () => toPermissionResult(await getCalendarPermissions(WRITE_ONLY)),
    request: async () => toPermissionResult(await requestCalendarPermissions(WRITE_ONLY)),
  },
  addEvent: async ({ startDate, endDate, description, ...event }) => {
    const details = {
      ...event,
      notes: description,
      startDate: parseISO(startDate),
      endDate: parseISO(endDate),
    };
    await selectByPlatform<() => Promise<unknown>>({
      ios: () => getDefaultCalendarSync().addEventWithForm(details),
      // Android's form lets the user choose the calendar, which the other call wants to know before.
      android: () => createEventInCalendarAsync(details),
    })();
  },
};

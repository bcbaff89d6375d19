import { i18n } from "@/i18n/i18n";
import { type CalendarEvent, calendar } from "@/services/platform/calendar";
import { showDialog } from "@/services/platform/dialog";
import { logError } from "@/services/platform/logging";
import { openAppSettings } from "@/services/platform/permissions";

const showPermissionAlert = () =>
  showDialog({
    title: i18n.t("general:add_to_calendar"),
    message: i18n.t("general:msg_calendar_access"),
    buttons: [
      { text: i18n.t("general:open_settings"), onPress: openAppSettings },
      { text: i18n.t("general:cancel"), style: "cancel" },
    ],
  });

const getPermission = async () => {
  const result = await calendar.permission.check();
  return result === "denied" ? calendar.permission.request() : result;
};

/**
 * Takes several events at once, so that permission and failure are told once. Rejects only when the
 * permission can't be found out; everything else is told to the user here.
 */
export const addEventToCalendar = async (...events: CalendarEvent[]): Promise<void> => {
  const permission = await getPermission();
  if (permission === "blocked") showPermissionAlert();
  if (permission === "blocked" || permission === "denied") return;

  try {
    await calendar.addEvents(events);
  } catch (error) {
    logError({ functionName: "addEventToCalendar", error });
    showDialog({
      title: i18n.t("general:add_to_calendar"),
      message: i18n.t("general:add_to_calendar_error"),
    });
  }
};

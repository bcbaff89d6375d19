import { getCalendars } from "expo-localization";

/** The first day of the week that the device is set to, 0 for Sunday; nothing when it doesn't tell. */
export const readFirstWeekday = (): number | undefined => {
  const weekday = getCalendars()[0]?.firstWeekday;
  return weekday ? weekday - 1 : undefined;
};

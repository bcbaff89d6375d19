import type { Day } from "date-fns";
import { getDefaultOptions } from "date-fns/getDefaultOptions";
import { setDefaultOptions } from "date-fns/setDefaultOptions";
import { useCallback, useEffect, useState } from "react";
import { useAppIsActive } from "@/services/platform/appState";
import { getFirstDayOfWeek } from "@/services/platform/deviceLocale";

const MONDAY = 1;

const setWeekStart = (weekStartsOn: Day) => {
  setDefaultOptions({ weekStartsOn });
  return weekStartsOn;
};

/** Without a start of its own, the date library takes the locale's until the device has answered. */
const startWeek = () => setWeekStart(getDefaultOptions().weekStartsOn ?? MONDAY);

/**
 * From 0 for Sunday to 6 for Saturday. The date library always starts its weeks on the same day, so
 * whatever it has built for a calendar needs building again when this changes.
 */
export const useFirstDayOfWeek = () => {
  const [firstDay, setFirstDay] = useState<Day>(startWeek);

  const askDevice = useCallback(async () => {
    setFirstDay(setWeekStart((await getFirstDayOfWeek()) as Day));
  }, []);

  useEffect(() => void askDevice(), [askDevice]);
  useAppIsActive(askDevice);

  return firstDay;
};

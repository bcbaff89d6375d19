import { useCallback, useState } from "react";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { useInterval } from "@/common/hooks/useInterval";
import { useAppIsActive } from "./useAppIsActive";

const MINUTE = 60_000;

const getToday = () => deviceLocalDateToDateOnly(new Date());

/** The device's day ("yyyy-MM-dd"), which changes while the app is open and while it rests. */
export const useToday = (): string => {
  const [today, setToday] = useState(getToday);
  const update = useCallback(() => setToday(getToday()), []);
  useInterval(update, MINUTE);
  useAppIsActive(update);
  return today;
};

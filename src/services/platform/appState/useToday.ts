/*
 * Reads the day through useClock, with a reader that stays the same function between renders.
 */
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { useClock } from "./useClock";

const getToday = () => deviceLocalDateToDateOnly(new Date());

/** The device's day ("yyyy-MM-dd"). */
export const useToday = (): string => useClock(getToday);

import { addDays } from "date-fns/addDays";
import { startOfDay } from "date-fns/startOfDay";
import { subDays } from "date-fns/subDays";
import { subYears } from "date-fns/subYears";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import { fakeMoment } from "../mock-data/fakeValues";

/** Youngest and oldest age in whole years. */
const adultAges = [16, 65] as const;
const ages: Record<string, readonly [number, number]> = {
  [PaxTypeId.ADOLESCENT]: [12, 15],
  [PaxTypeId.CHILD]: [2, 11],
  [PaxTypeId.INFANT]: [0, 1],
};

/** Whoever was born on it has the passenger type's age today; infants are at least a day old. */
export const generateDateOfBirth = (paxTypeId: string, now = new Date()): string => {
  const [youngest, oldest] = ages[paxTypeId] ?? adultAges;
  const latest = youngest === 0 ? subDays(now, 1) : subYears(now, youngest);
  // A day earlier would be the birthday with which the next age begins.
  const earliest = addDays(startOfDay(subYears(now, oldest + 1)), 1);
  return deviceLocalDateToDateOnly(fakeMoment(earliest, latest));
};

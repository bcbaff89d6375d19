/** Texts "yyyy-MM-dd", whose order is that of the days. */
export interface DayRange {
  minimumDate: string;
  maximumDate?: string;
}

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;

export const isInRange = (date: string, { minimumDate, maximumDate }: DayRange) =>
  date >= minimumDate && (!maximumDate || date <= maximumDate);

export const moveIntoRange = (date: string, { minimumDate, maximumDate }: DayRange) => {
  if (date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
};

/** The first day of a day's month. */
export const getMonth = (date: string) => `${date.slice(0, 7)}-01`;

/** Without limits of its own a field offers the years that phones offer. */
export const listYears = ({ minimumDate, maximumDate }: DayRange) => {
  const first = Math.max(FIRST_YEAR, Number(minimumDate.slice(0, 4)));
  const last = maximumDate ? Number(maximumDate.slice(0, 4)) : LAST_YEAR;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
};

/**
 * Days are texts "yyyy-MM-dd", whose order is that of the calendar. A one-way journey has a start alone;
 * no range has an end without a start.
 */
export interface DateRange {
  startDate: string | null;
  endDate: string | null;
}

interface DatePress {
  previousDates: DateRange;
  date: string | null;
  /** True for a round trip. */
  rangeSelectable: boolean;
}

export const handleDatePress = ({ previousDates, date, rangeSelectable }: DatePress): DateRange => {
  const { startDate, endDate } = previousDates;
  if (!date) return previousDates;
  if (!rangeSelectable || !startDate || endDate) return { startDate: date, endDate: null };
  return date < startDate ? { startDate: date, endDate: startDate } : { startDate, endDate: date };
};

export const isSelectedDate = (date: string | null, { startDate, endDate }: DateRange) =>
  Boolean(date) && (date === startDate || date === endDate);

/** Strictly between the two ends. */
export const isWithinDateRange = (date: string | null, { startDate, endDate }: DateRange) =>
  Boolean(date && startDate && endDate && date > startDate && date < endDate);

interface DayInQuestion {
  date: string | null;
  today: string;
  hasFlight: boolean;
  rangeSelectable: boolean;
  selectedDateRange: DateRange;
}

/** A way back can't begin before the way there; the same day is possible. */
export const isSelectableDate = ({
  date,
  today,
  hasFlight,
  rangeSelectable,
  selectedDateRange: { startDate, endDate },
}: DayInQuestion) => {
  if (!date || !hasFlight) return false;
  const isEndOpen = rangeSelectable && startDate !== null && !endDate;
  return date >= today && !(isEndOpen && date < startDate);
};

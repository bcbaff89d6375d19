export interface CalendarEvent {
  title: string;
  /** ISO date-times; one with an offset is that very moment. */
  startDate: string;
  endDate: string;
  description: string;
  location?: string;
}

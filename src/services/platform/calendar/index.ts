export type { CalendarEvent } from "./CalendarEvent";
export { calendar } from "./calendar";

import type { Locator } from "playwright-core";
import { waitOutDoubleTap } from "./waitOutDoubleTap";

/** Takes a day "yyyy-MM-dd" in the opened calendar of a date field. */
export const chooseInCalendar = async (calendar: Locator, date: string) => {
  await waitOutDoubleTap(calendar.page());
  const [year = "", month, day] = date.split("-");
  await calendar.getByRole("combobox").nth(1).selectOption(year);
  await calendar
    .getByRole("combobox")
    .nth(0)
    .selectOption({ index: Number(month) - 1 });
  // "Wednesday, 12 January": the months' list holds bare numbers, too.
  await calendar.getByRole("button", { name: new RegExp(`, ${Number(day)}\\b`) }).tap();
  await calendar.getByRole("button", { name: "OK", exact: true }).tap();
};

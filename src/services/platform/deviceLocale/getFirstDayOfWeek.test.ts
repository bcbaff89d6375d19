/*
 * Checks the order of sources for the first day of the week: the device's calendar, then its
 * country, then Monday.
 */
import { getCalendars, getLocales } from "expo-localization";
import { getFirstDayOfWeek } from "./getFirstDayOfWeek";

jest.mock("expo-localization", () => ({ getCalendars: jest.fn(), getLocales: jest.fn() }));

const useCountry = (regionCode: string | null) =>
  jest
    .mocked(getLocales)
    .mockReturnValue([{ regionCode }] as unknown as ReturnType<typeof getLocales>);

test("the device's own setting wins over its country", async () => {
  useCountry("US");
  jest
    .mocked(getCalendars)
    .mockReturnValue([{ firstWeekday: 2 }] as unknown as ReturnType<typeof getCalendars>);
  // Expo's 2 is Monday, which is 1 here; the country US would have given 0.
  expect(await getFirstDayOfWeek()).toBe(1);
});

test.each([
  ["GB", 0],
  ["SA", 0],
  ["FR", 1],
  [null, 1],
  ["MV", 5],
  ["EG", 6],
])("a device that doesn't tell, in the country %s: %d", async (country, day) => {
  useCountry(country);
  // Throwing makes the device's answer undefined, so the country's entry is used.
  jest.mocked(getCalendars).mockImplementation(() => {
    throw new Error("no calendar");
  });
  expect(await getFirstDayOfWeek()).toBe(day);
});

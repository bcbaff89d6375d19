/*
 * Checks that pass texts become local times in either letter case and without leading zeros, and
 * that unreadable ones give an invalid date.
 */
import { readPassDate } from "./readPassDate";

// `Date` counts months from 0, so 2 is March.
test.each([
  ["05MAR 2025", "13:40", new Date(2025, 2, 5, 13, 40)],
  ["31dec 2026", "00:05", new Date(2026, 11, 31, 0, 5)],
  ["5May 2025", "7:15", new Date(2025, 4, 5, 7, 15)],
])("reads %s %s", (day, time, expected) => {
  expect(readPassDate(day, time)).toEqual(expected);
});

test.each([
  ["31FEB 2025", "13:40"],
  ["05XYZ 2025", "13:40"],
  ["05MAR 2025", "25:00"],
  ["2025-03-05", "13:40"],
  [null, "13:40"],
  ["05MAR 2025", undefined],
])("can't read %s %s", (day, time) => {
  expect(readPassDate(day, time).getTime()).toBeNaN();
});

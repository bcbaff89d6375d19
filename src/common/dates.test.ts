/*
 * Holds the helpers for date-only and flight-time texts to one rule: the text's own digits count,
 * whatever zone the device is in. The hours of a whole year are run through them, so that the days
 * on which a zone changes its clock are covered wherever the tests run. Expected values are built
 * from local fields or from a UTC text, depending on the clock in which the helper answers. Other
 * cases cover input that is no date and the choice between two instants.
 */
import { addHours } from "date-fns/addHours";
import { de } from "date-fns/locale/de";

import {
  addDays,
  deviceLocalDateToDateOnly,
  differenceInCalendarDays,
  formatPossibleDate,
  getDateInLocalTimezone,
  getDateObjectOrNull,
  getDifferenceInCalendarDaysConsideringRemoteTimezones,
  getEarlierDate,
  getFormattedDateOnly,
  getFormattedDateWithoutTimezone,
  getFormattedTimeWithoutTimezone,
  getLaterDate,
  getLaterDateOnly,
  getLocalTime,
  isAfter,
  isBefore,
  isSameDateOnlyOrEmpty,
  isSameOrBefore,
  removeTime,
} from "./dates";

const START_OF_YEAR = Date.UTC(2026, 0, 1);
/**
 * 2026 isn't a leap year, so 365 days cover it.
 */
const HOURS_OF_YEAR = 365 * 24;

/** Every full hour that a clock could show in a year, those the device's zone skips included. */
const wallClockHours = Array.from({ length: HOURS_OF_YEAR }, (_, hour) =>
  addHours(START_OF_YEAR, hour).toISOString().slice(0, 16),
);

describe("date-only texts", () => {
  it("go from day to day through a whole year, whatever the device's clock does", () => {
    // A Set keeps the order of insertion, so the days stay sorted once their repeats are dropped.
    const days = [...new Set(wallClockHours.map(removeTime))];
    days.slice(1).forEach((day, index) => {
      // slice(1) moves the index by one: the index of a day here is that of the day before in the
      // full list.
      const dayBefore = days[index] ?? "";
      expect(addDays(dayBefore, 1)).toBe(day);
      expect(addDays(day, -1)).toBe(dayBefore);
      expect(differenceInCalendarDays(day, dayBefore)).toBe(1);
      expect(differenceInCalendarDays(dayBefore, day)).toBe(-1);
      expect(getFormattedDateOnly(day, "yyyy-MM-dd")).toBe(day);
    });
  });

  it("take the device's own day of an instant", () => {
    // Ten minutes from midnight on either side, so a day taken in UTC would be wrong in one of the
    // two cases wherever the zone differs from UTC.
    expect(deviceLocalDateToDateOnly(new Date(2026, 2, 14, 0, 10))).toBe("2026-03-14");
    expect(deviceLocalDateToDateOnly(new Date(2026, 2, 14, 23, 50).getTime())).toBe("2026-03-14");
  });

  it("are compared by their day", () => {
    const [earlier, later] = ["2026-09-30", "2026-10-01"];
    expect([isAfter(later, earlier), isAfter(earlier, later), isAfter(later, later)]).toEqual([
      true,
      false,
      false,
    ]);
    expect([isBefore(earlier, later), isBefore(later, earlier), isBefore(later, later)]).toEqual([
      true,
      false,
      false,
    ]);
    expect(getLaterDateOnly(later, earlier)).toBe(later);
    expect(getLaterDateOnly(earlier, later)).toBe(later);
  });

  it.each([
    ["2026-03-14", "2026-03-14", true],
    ["2026-03-14", "2026-03-15", false],
    [undefined, "", true],
    ["2026-03-14", undefined, false],
  ])("%p and %p are the same day or both empty: %p", (a, b, expected) => {
    expect(isSameDateOnlyOrEmpty(a, b)).toBe(expected);
  });
});

describe("flight times", () => {
  it("show their own clock at every hour of the year", () => {
    const shown = wallClockHours.map((wallClock) =>
      getFormattedDateWithoutTimezone(`${wallClock}:00+05:45`, "yyyy-MM-dd'T'HH:mm"),
    );
    expect(shown).toEqual(wallClockHours);
  });

  it("keep their own clock as dates of the device", () => {
    const date = getDateInLocalTimezone("2026-07-10T23:30:45-08:00");
    // The 45 seconds are dropped, since only hours and minutes are taken from the text.
    expect(date).toEqual(new Date(2026, 6, 10, 23, 30));
    expect(getLocalTime("2026-07-10T23:30:45-08:00")).toBe("23:30");
  });

  it("give today's date with their time, read in UTC", () => {
    // The day and the 7 milliseconds come from now, hours and minutes from the text, and the
    // seconds become 0 instead of 30.
    const now = new Date(2026, 4, 20, 23, 59, 30, 7);
    expect(getFormattedTimeWithoutTimezone("2026-01-02T06:05:00+09:00", now)).toEqual(
      new Date("2026-05-20T06:05:00.007Z"),
    );
  });

  it("count days by the airports' own calendars", () => {
    // In UTC these instants fall on 9 and 12 March, three days apart. By the airports' calendars
    // they are the 10th and the 11th, one day apart.
    const departure = "2026-03-10T00:10:00+13:00";
    const arrival = "2026-03-11T23:50:00-11:00";
    expect(getDifferenceInCalendarDaysConsideringRemoteTimezones(arrival, departure)).toBe(1);
    expect(getDifferenceInCalendarDaysConsideringRemoteTimezones(departure, arrival)).toBe(-1);
  });
});

it("formats with the standard pattern and the given locale", () => {
  expect(getFormattedDateWithoutTimezone("2026-10-05T10:00:00Z", undefined, de)).toBe(
    "05 Okt. 2026",
  );
  expect(getFormattedDateOnly("2026-10-05", undefined, de)).toBe("05 Okt. 2026");
  // A text without a time is accepted as well and read as 00:00 of its day.
  expect(getFormattedDateWithoutTimezone("2026-10-05")).toBe("05 Oct 2026");
});

// "2026-02-30" and the month 13 have the right shape, but no calendar has them, so the shape alone
// isn't enough.
it.each([undefined, "", "soon", "2026-02-30", "2026-13-01T10:00:00Z"])(
  "shows nothing for %p",
  (text) => {
    expect(getFormattedDateOnly(text)).toBe("");
    expect(getFormattedDateWithoutTimezone(text)).toBe("");
    expect(getDateInLocalTimezone(text)).toBeUndefined();
    expect(formatPossibleDate(text)).toBe("");
  },
);

it("reads dates of every kind", () => {
  const date = new Date(2026, 0, 2, 3, 4);
  expect(getDateObjectOrNull(date)).toBe(date);
  expect(getDateObjectOrNull(date.getTime())).toEqual(date);
  // A bare day means midnight in UTC, while a time without an offset is read in the device's zone.
  // A given offset is applied here, unlike in flight times: 03:04 at +0200 is 01:04 in UTC.
  expect(getDateObjectOrNull("2026-01-02")).toEqual(new Date("2026-01-02T00:00:00Z"));
  expect(getDateObjectOrNull("2026-01-02T03:04:00")).toEqual(date);
  expect(getDateObjectOrNull("2026-01-02T03:04:00+0200")).toEqual(new Date("2026-01-02T01:04Z"));
  // The number 0 counts as nothing, not as the first instant of 1970.
  for (const nothing of [undefined, null, "", 0, "flight 1", new Date(Number.NaN)]) {
    expect(getDateObjectOrNull(nothing)).toBeNull();
  }
});

it("chooses between instants, the second when they are equal", () => {
  // The last two are equal but separate objects, so toBe can tell which of them was returned.
  const [earlier, later, sameAsLater] = [new Date(1000), new Date(2000), new Date(2000)];
  expect(getEarlierDate(later, earlier)).toBe(earlier);
  expect(getLaterDate(later, earlier)).toBe(later);
  expect(getEarlierDate(later, sameAsLater)).toBe(sameAsLater);
  expect(getLaterDate(later, sameAsLater)).toBe(sameAsLater);
  expect(isSameOrBefore(later, sameAsLater)).toBe(true);
  expect(isSameOrBefore(later, earlier)).toBe(false);
});

/*
 * Checks the rules for choosing days and for asking after departures. Ranges are written as short
 * texts, which toRange turns into dates of one month, so that each case fits on a line. The cases
 * cover what a tap makes of a range, how days are marked, which can be chosen, which route is
 * asked for and how the answer is filed.
 */
import {
  type DateRange,
  handleDatePress,
  isSelectableDate,
  isSelectedDate,
  isWithinDateRange,
} from "./dateRange";
import {
  selectAppropriateOriginAndDestination,
  selectDepartureDatesWithMonthKey,
} from "./departureDates";

/** "10-15" stands for the 10th to the 15th of one month, "10-" for a start alone. */
const toRange = (text: string): DateRange => {
  // "10-" splits into "10" and an empty text, which becomes null; "-" gives two nulls.
  const [startDate = null, endDate = null] = text
    .split("-")
    .map((day) => (day ? `2031-01-${day}` : null));
  return { startDate, endDate };
};

// Each row holds the journey, the range before, the day tapped and the range after. A tap before
// the start swaps the ends, one on a full range begins anew, and one on an empty cell changes
// nothing.
test.each([
  ["round trip", "-", "10", "10-"],
  ["round trip", "10-", "15", "10-15"],
  ["round trip", "10-", "10", "10-10"],
  ["round trip", "10-", "05", "05-10"],
  ["round trip", "10-15", "15", "15-"],
  ["round trip", "10-15", "", "10-15"],
  ["one way", "-", "10", "10-"],
  ["one way", "10-", "15", "15-"],
])("%s: %s and a tap on %s make %s", (journey, before, day, after) => {
  const range = handleDatePress({
    previousDates: toRange(before),
    date: day ? `2031-01-${day}` : null,
    rangeSelectable: journey === "round trip",
  });
  expect(range).toEqual(toRange(after));
});

test("the ends of a range are chosen, the days between them lie within", () => {
  const days = ["09", "10", "11", "14", "15", "16"].map((day) => `2031-01-${day}`);
  // Writes "x" for an end, "-" for a day between and nothing for the rest. The seventh entry is
  // the empty cell, which may never be marked.
  const mark = (range: DateRange) =>
    [...days, null]
      .map(
        (day) =>
          `${isSelectedDate(day, range) ? "x" : ""}${isWithinDateRange(day, range) ? "-" : ""}`,
      )
      .join(",");
  // The 10th and 15th are the ends, the 11th and 14th lie between them, and the 9th and 16th
  // outside.
  expect(mark(toRange("10-15"))).toBe(",x,-,-,x,,");
  // Both ends on one day give a single mark and nothing between.
  expect(mark(toRange("10-10"))).toBe(",x,,,,,");
  expect(mark(toRange("10-"))).toBe(",x,,,,,");
  expect(mark(toRange("-"))).toBe(",,,,,,");
});

test("days that have passed, and days of return before the start, can't be chosen", () => {
  // Today is the 5th, and the 11th has no flight, so the 4th and the 11th are missing from all
  // results.
  const listSelectable = (range: string, rangeSelectable = true) =>
    ["04", "05", "09", "10", "11"].filter((day) =>
      isSelectableDate({
        date: `2031-01-${day}`,
        today: "2031-01-05",
        hasFlight: day !== "11",
        rangeSelectable,
        selectedDateRange: toRange(range),
      }),
    );
  expect(listSelectable("-")).toEqual(["05", "09", "10"]);
  // While the end is open, days before the 10th drop out, but the 10th itself stays for a way back
  // on the same day.
  expect(listSelectable("10-")).toEqual(["10"]);
  // With both ends set the next tap begins a new range, so the earlier days are back.
  expect(listSelectable("10-15")).toEqual(["05", "09", "10"]);
  expect(listSelectable("10-", false)).toEqual(["05", "09", "10"]);
});

// Only a round trip with a start and no end asks for the way back, with the two airports swapped.
// A one-way journey names no flight position.
test.each([
  [true, "-", "FRA-CUN 1"],
  [true, "10-", "CUN-FRA 2"],
  [true, "10-15", "FRA-CUN 1"],
  [false, "10-", "FRA-CUN undefined"],
])("range selectable %s, chosen %s: asks for %s", (rangeSelectable, range, expected) => {
  const { originIds, destinationIds, flightPosition } = selectAppropriateOriginAndDestination({
    originIds: ["FRA"],
    destinationIds: ["CUN"],
    rangeSelectable,
    selectedDateRange: toRange(range),
  });
  expect(`${originIds}-${destinationIds} ${flightPosition}`).toBe(expected);
});

test("files each day under its own month and drops what isn't a day", () => {
  // The 31st stands before the 1st to show that the order of the answer is kept. The empty text,
  // the 30th of February and the word are no days.
  const days = ["2031-03-31", "2031-03-01", "", "2031-02-30", "soon", "2031-05-01"];
  expect(
    selectDepartureDatesWithMonthKey(days.map((departureDate) => ({ departureDate }))),
  ).toEqual({ "2031-03-01": ["2031-03-31", "2031-03-01"], "2031-05-01": ["2031-05-01"] });
  expect(selectDepartureDatesWithMonthKey([])).toEqual({});
  // No answer stays undefined, unlike an answer without days, so the calendar can tell waiting
  // from an empty result.
  expect(selectDepartureDatesWithMonthKey(undefined)).toBeUndefined();
});

/*
 * Checks the calendar file's text: moments in UTC, escaped texts, folded lines and the refusal of
 * unreadable times.
 */
import { createCalendarFile } from "./calendar.web";

/**
 * The offsets differ on purpose: 10:00+02:00 becomes 08:00Z and 06:15-06:00 becomes 12:15Z. The
 * description is long enough to be folded.
 */
const flight = {
  title: "Skarvo Flight 1402, To Palma de Mallorca [PMI]",
  startDate: "2030-07-01T10:00:00+02:00",
  endDate: "2030-07-01T06:15:00-06:00",
  description: "Düsseldorf; ".repeat(10),
};

const unfold = (file: string) => file.replace(/\r\n /g, "").split("\r\n");

test("holds the flight's moments and its texts", () => {
  expect(unfold(createCalendarFile([flight]))).toEqual(
    expect.arrayContaining([
      "DTSTART:20300701T080000Z",
      "DTEND:20300701T121500Z",
      "SUMMARY:Skarvo Flight 1402\\, To Palma de Mallorca [PMI]",
      `DESCRIPTION:${"Düsseldorf\\; ".repeat(10)}`,
    ]),
  );
});

test("keeps to the longest line, and lets no text add lines of its own", () => {
  const file = createCalendarFile([{ ...flight, location: "Hall 1\r\nEND:VCALENDAR" }]);
  // Counted in bytes, not characters, as "ü" takes two in UTF-8.
  expect(Math.max(...file.split("\r\n").map((line) => Buffer.byteLength(line)))).toBe(75);
  expect(unfold(file)).toContain("LOCATION:Hall 1\\nEND:VCALENDAR");
});

test("a time that can't be read is refused", () => {
  // parseISO returns an invalid date here, and toISOString throws on it.
  expect(() => createCalendarFile([{ ...flight, startDate: "soon" }])).toThrow(RangeError);
});

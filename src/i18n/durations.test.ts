/*
 * Checks both formatters against English texts, including their different zero cases: plain
 * minutes give an empty text, an ISO duration without countable parts gives "0 min".
 */
import { convertISO8601ToDuration, getFormattedDuration } from "./durations";
import { languageReady } from "./i18n";

beforeAll(() => languageReady);

test.each([
  [135, "2h 15min"],
  [60, "1h"],
  [59, "59min"],
  [0, ""],
])("%i minutes", (minutes, text) => {
  expect(getFormattedDuration(minutes)).toBe(text);
});

test.each([
  ["PT2H30M", "2h 30min"],
  ["P1DT2H", "26h"],
  ["P1Y2M3D", "72h"],
  ["PT45M10S", "45min"],
  ["PT0S", "0 min"],
  ["two hours", "0 min"],
])("%s", (duration, text) => {
  expect(convertISO8601ToDuration(duration)).toBe(text);
});

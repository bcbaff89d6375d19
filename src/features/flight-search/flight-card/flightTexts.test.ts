/*
 * Checks the texts of the flight cards against real English translations, so a changed translation
 * can fail these tests, too.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import { getCarrierText, getDayLag, getStopsText, getTotalDuration } from "./flightTexts";

// The language is switched only once the translations are ready, as the expected texts are
// English.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

// The fourth flight lands on an earlier date than it leaves, yet takes 45min: 00:30+12:00 is 12:30
// UTC on the day before. It must get no lag.
test.each([
  ["2030-03-01T22:00:00+01:00", "2030-03-02T06:30:00-04:00", "13h 30min", "+ 1 day"],
  ["2030-03-01T23:10:00+01:00", "2030-03-03T01:05:00+00:00", "26h 55min", "+ 2 days"],
  ["2030-03-01T10:00:00+01:00", "2030-03-01T12:00:00+01:00", "2h", ""],
  ["2030-03-02T00:30:00+12:00", "2030-03-01T13:15:00+00:00", "45min", ""],
  ["2030-03-01T10:00:00+01:00", undefined, "", ""],
])("from %s to %s: %s, %s", (departure, arrival, duration, dayLag) => {
  expect(getTotalDuration({ departure, arrival })).toBe(duration);
  expect(getDayLag({ departure, arrival }, i18n.t)).toBe(dayLag);
});

test("stops are counted", () => {
  expect([0, 1, 3].map((stops) => getStopsText(stops, i18n.t))).toEqual([
    "Nonstop",
    "1 Stop",
    "3 Stops",
  ]);
});

test("an aircraft's owner is named when it is another airline", () => {
  const flight = { carrierId: "QV", flightNumber: "2080" };
  // No owner, the airline itself, and another airline: only the last may add to the text.
  const designators = [
    flight,
    { ...flight, aircraftOwner: "QV" },
    { ...flight, aircraftOwner: "LH" },
  ];
  const texts = getCarrierText({ designators }, i18n.t).split(" · ");
  expect(texts[0]).toMatch(/ QV2080$/);
  expect(texts[1]).toBe(texts[0]);
  expect(texts[2]).toMatch(/ QV2080, operated by \S/);
  expect(getCarrierText({}, i18n.t)).toBe("");
});

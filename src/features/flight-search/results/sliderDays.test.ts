import { getSliderDays } from "./sliderDays";

const today = "2025-01-10";
const journey = { outboundDate: "2025-03-10", inboundDate: "2025-03-12" };

test.each([
  ["2025-03-01", ["2025-02-17", "2025-03-13"], ["2025-02-16", "2025-04-12"]],
  ["2025-05-31", ["2025-05-19", "2025-06-12"], ["2025-04-16", "2025-06-12"]],
  ["2025-01-10", ["2025-01-10", "2025-01-22"], ["2025-01-10", "2025-02-12"]],
  [null, ["2025-01-10", "2025-01-22"], ["2025-01-10", "2025-02-12"]],
  ["2027-01-05", ["2026-12-24", "2027-01-17"], ["2026-12-16", "2027-01-09"]],
])("a day out on %s shows the days %j and asks for %j", (outboundDate, shown, asked) => {
  const days = getSliderDays({ journeyType: "ONE_WAY", outboundDate, inboundDate: null }, 1, today);
  expect([days.sliderStart, days.sliderEnd]).toEqual(shown);
  expect([days.departureFrom, days.departureTo]).toEqual(asked);
  expect(days.disableFromDateOnly).toBeUndefined();
});

test("nobody leaves after the return, or returns before the departure", () => {
  const selected = { ...journey, journeyType: "ROUND_TRIP" as const };
  expect(getSliderDays(selected, 1, today).disableFromDateOnly).toBe("2025-03-12");
  const inbound = getSliderDays(selected, 2, today);
  expect(inbound).toMatchObject({ chosenDay: "2025-03-12", sliderStart: "2025-03-10" });
  expect(inbound.disableFromDateOnly).toBeUndefined();
});

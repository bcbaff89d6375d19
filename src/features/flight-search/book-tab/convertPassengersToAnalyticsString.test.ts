/*
 * Pins the format of the analytics string, with zero counts written out.
 */
import { convertPassengersToAnalyticsString } from "./convertPassengersToAnalyticsString";

it("writes passenger counts in the record's order", () => {
  expect(
    convertPassengersToAnalyticsString({ adults: 2, adolescents: 0, children: 1, infants: 0 }),
  ).toBe("2a|0ad|1c|0i");
});

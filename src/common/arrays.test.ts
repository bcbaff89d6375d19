/*
 * Checks filling and cutting, and that "" counts as an entry while null is replaced.
 */
import { transformArrayToLengthWithDefaults } from "./arrays";

it("fills a list up to a length or cuts it there", () => {
  expect(transformArrayToLengthWithDefaults(4, ["a", null, ""], "-")).toEqual(["a", "-", "", "-"]);
  expect(transformArrayToLengthWithDefaults(1, ["a", "b"], "-")).toEqual(["a"]);
});

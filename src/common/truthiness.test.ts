import { isTruthy, isTruthyOrZero } from "./truthiness";

it("knows which values are present", () => {
  const values = [undefined, null, false, "", 0, "0", "false", [], Number.NaN];
  expect(values.filter(isTruthy)).toEqual(["0", "false", [], Number.NaN]);
  expect(values.filter(isTruthyOrZero)).toEqual([0, "0", "false", [], Number.NaN]);
});

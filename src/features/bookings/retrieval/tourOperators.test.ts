/*
 * Checks how tour operators are ordered for the form and which of their two codes goes to the
 * booking service. Both tests share one list, built with a translate function that returns its
 * key.
 */
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { getRelevantTourOperatorCode, selectTourOperators } from "./selectTourOperators";

/**
 * The third operator has no description, so it sorts as empty text and comes right after the entry
 * for none.
 */
const operators = selectTourOperators(
  [
    { description: "zebra Reisen", code: "ZEB", alteaCode: "ZBR" },
    { description: "Öland Tours", code: "OEL", alteaCode: "OLD" },
    { code: "XXX", alteaCode: "XYZ" },
    { description: "Paradies", code: "PAR", alteaCode: "PRD" },
  ],
  (key) => key,
);

test("operators are sorted by name behind the entry for none", () => {
  expect(operators.map(({ code, name }) => `${code} ${name}`)).toEqual([
    "0 general:no_tour_operator",
    "1 ",
    "2 Öland Tours",
    "3 Paradies",
    "4 zebra Reisen",
  ]);
});

test("the configuration decides which code the booking service gets", async () => {
  const { configure } = await connectSandbox();
  // In turn: Paradies, the entry for none, no choice at all, and a place beyond the end of the
  // list.
  const getCodes = () =>
    ["3", "0", "", "9"].map((code) => getRelevantTourOperatorCode(operators, code));

  expect(getCodes()).toEqual(["PAR", "", "", undefined]);
  // Only the exact text "true" switches to the other code, so capitals change nothing.
  await configure({ tour_operator_use_alteaCode: "TRUE" });
  expect(getCodes()).toEqual(["PAR", "", "", undefined]);
  await configure({ tour_operator_use_alteaCode: "true" });
  expect(getCodes()).toEqual(["PRD", "", "", undefined]);
  expect(getRelevantTourOperatorCode(undefined, "3")).toBe("");
});

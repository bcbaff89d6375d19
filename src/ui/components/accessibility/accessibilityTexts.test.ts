import { i18n, languageReady } from "@/i18n/i18n";
import { getAccessibilityInputLabel } from "./getAccessibilityInputLabel";
import { getAccessibilityLabelAndHint } from "./getAccessibilityLabelAndHint";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("labels and hints are filled", () => {
  expect(getAccessibilityLabelAndHint("pagination", { index: 2, total: 3 })).toEqual({
    accessibilityLabel: "Item 2 of 3",
    accessibilityHint: "Press to select item 2 of 3",
  });
});

test.each([
  ["general:salutation", undefined, "Salutation, input field"],
  ["Row 3", undefined, "Row 3, input field"],
  ["general:salutation", "general:please_select", "Salutation, input field, Please select "],
])("a field labelled %s with %s", (label, extra, text) => {
  expect(getAccessibilityInputLabel(undefined, label, extra)).toBe(text);
});

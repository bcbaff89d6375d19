/*
 * Checks that index and total are filled into the pagination texts. The expected texts are
 * English, so the language is fixed beforehand.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import { getAccessibilityLabelAndHint } from "./getAccessibilityLabelAndHint";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("labels and hints are filled", () => {
  expect(getAccessibilityLabelAndHint("pagination", { index: 2, total: 3 }, i18n.t)).toEqual({
    accessibilityLabel: "Item 2 of 3",
    accessibilityHint: "Press to select item 2 of 3",
  });
});

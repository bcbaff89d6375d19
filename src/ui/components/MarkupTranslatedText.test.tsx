/*
 * Checks that a translation with markup shows bold runs, values as they were typed, and the texts
 * of the current language.
 */
import { act, render, screen } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { FontFamily } from "@/ui/design-system/typography";
import { MarkupTranslatedText } from "./MarkupTranslatedText";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  // The last argument merges the text into the namespace, so the real texts stay. The "&amp;" has
  // to be unescaped before it is shown.
  i18n.addResourceBundle("en", "general", { plain: "Bags &amp; seats" }, true);
});

test("draws the marked run bold, shows what a passenger typed as it stands, follows the language", async () => {
  // The value looks like markup and has a bare "&", yet neither may be parsed or escaped.
  await render(
    <MarkupTranslatedText i18nKey="general:err_no_results" values={{ value: "<b> & Co" }} />,
  );

  expect(screen.getByText("<b> & Co")).toHaveStyle({ fontFamily: FontFamily.Bold });
  expect(screen.getByText(/no results for <b> & Co/)).toBeOnTheScreen();

  await act(() => i18n.changeLanguage("de-DE"));
  expect(screen.getByText(/keine Ergebnisse für <b> & Co/)).toBeOnTheScreen();
  // The language is shared by the tests, so it goes back to English for the next one.
  await act(() => i18n.changeLanguage("en-GB"));
});

test("a text without markup, and a key without a text", async () => {
  await render(<MarkupTranslatedText i18nKey="general:plain" />);
  expect(screen.getByText("Bags & seats")).toBeOnTheScreen();

  // The fallback is the key without its "general:" namespace.
  await render(<MarkupTranslatedText i18nKey="general:no_such_key" />);
  expect(screen.getByText("no_such_key")).toBeOnTheScreen();
});

/*
 * Checks what `t` and the hooks built on it answer, by real languages and keys. A table covers
 * lookup, fallback and ICU choices; the tests after it cover texts that can't be formatted, whole
 * tables on a screen and content-service keys. They share one i18next instance, on which the
 * active language and added bundles outlast a test, so each test sets its language first.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { TOptions } from "i18next";
import { useTranslation } from "react-i18next";
import { i18n, languageReady } from "./i18n";
import { useCmsTranslation } from "./useCmsTranslation";
import {
  useResourceBundle,
  useResourceBundleAsSortedObject,
} from "./useResourceBundleAsSortedObject";

const sportsBaggage = "translationBundle:flightProductDetails:SPEQ";

// Jest waits for the promise that this returns. Without the wait, the first rows could ask before
// i18next is initialised.
beforeAll(() => languageReady);

// Each row holds its name, the active language, the key, the values for the text and the expected
// answer. Rows without a text differ in purpose: "Q9Q" shows as the code alone, without its
// namespace, whereas a sentence with a colon must stay whole, since "Achtung" is no namespace.
test.each<[string, string, string | string[], TOptions, string]>([
  ["a regional variant reads its language", "de-CH", "general:continue", {}, "Weiter"],
  ["English variants too", "en-CA", "general:continue", {}, "Continue"],
  ["no namespace means general", "de-DE", "continue", {}, "Weiter"],
  ["one of a thing", "en-GB", "general:days", { count: 1 }, "1 day"],
  ["none of a thing", "en-GB", "general:days", { count: 0 }, "0 days"],
  [
    "names aren't escaped",
    "en-GB",
    "general:operated_by",
    { carrier: "A&B's" },
    ", operated by A&B's",
  ],
  ["a path with points", "en-GB", "accessibility:textInput.clear_label", {}, "Clear text"],
  ["a path with colons", "en-GB", "accessibility:textInput:clear_label", {}, "Clear text"],
  ["English stands in", "de-DE", "translationBundle:tariffs:BST", {}, "Best"],
  ["a code without a name is shown", "de-DE", "carriers:Q9Q", {}, "Q9Q"],
  ["so is a free text", "de-DE", "carriers:Air Q, Ltd.", {}, "Air Q, Ltd."],
  ["a message is no key", "de-DE", "Achtung: Streik, heute.", {}, "Achtung: Streik, heute."],
  ["the first key with a text wins", "en-GB", ["general:no_such", "general:ok"], {}, "OK"],
  ["a default text", "en-GB", "translationBundle:buttons:none", { defaultValue: "Edit" }, "Edit"],
  ["an empty key has no text", "de-DE", "", {}, ""],
  ["an empty text", "de-DE", "general:undefined", {}, ""],
  [
    "an ICU choice",
    "en-GB",
    sportsBaggage,
    { availability: "INCLUDED", numberOfItems: 1, totalWeight: "30 kg" },
    "1 x (max. 30 kg) included",
  ],
  ["another ICU choice", "en-GB", sportsBaggage, { availability: "FOR_A_FEE" }, "for a fee"],
  [
    "another language than the active one",
    "de-DE",
    "translationBundle:tariffs:COR",
    { lng: "en" },
    "Corporate",
  ],
])("%s", async (_case, language, key, values, expected) => {
  // The change has to be awaited: it loads texts before it switches, and until then `t` answers in
  // the language of the row before.
  await i18n.changeLanguage(language);
  expect(i18n.t(key, values)).toBe(expected);
});

test("a message that can't be formatted shows as it stands", async () => {
  await i18n.changeLanguage("en-GB");
  // Adds the group beside those that the namespace has already, as the library merges at the top
  // level here. It lies under "en" because "en-GB" finds its texts there by fallback.
  i18n.addResourceBundle("en", "translationBundle", {
    broken: {
      text: "{count, plural, other {",
      tags: "<b>{name}</b>",
      plural: "{n, plural, one {# bag} other {# bags}}",
    },
  });
  const price = "translationBundle:errors:CART_TOTAL_AMOUNT_CHANGED";

  // Without its value the message comes back with the placeholder in it, rather than empty or as
  // an error. The same key is then asked with a value, to show that the failed attempt doesn't
  // stick.
  expect(i18n.t(price)).toContain("{destinationAirport}");
  expect(i18n.t(price, { destinationAirport: "Rome" })).toContain("to Rome changed");
  expect(i18n.t("translationBundle:broken:text")).toBe("{count, plural, other {");
  expect(i18n.t("translationBundle:broken:tags", { name: "Jo" })).toBe("<b>Jo</b>");
  expect(i18n.t("translationBundle:broken:plural", { n: 2 })).toBe("2 bags");
});

test("tables and texts on the screen follow the language, without English rows in German", async () => {
  // The start in English matters: only then could rows of the first language be left over after
  // the change.
  await i18n.changeLanguage("en-GB");
  const airports = { namespace: "translationBundle", key: "airports" };
  const { result } = await renderHook(() => ({
    text: useTranslation().t("continue"),
    bundle: useResourceBundle(airports),
    list: useResourceBundleAsSortedObject(airports),
    missing: useResourceBundleAsSortedObject({ namespace: "none" }),
  }));
  expect(result.current.text).toBe("Continue");
  expect(result.current.bundle?.ZBA).toBeTruthy();

  // `act` lets the hooks render again before the result is read. The values have to be taken from
  // `result.current` anew, since those read earlier belong to the English rendering.
  await act(() => i18n.changeLanguage("de-AT"));

  const { text, bundle, list, missing } = result.current;
  expect(text).toBe("Weiter");
  // This code has a name in English only. `t` would fall back to it, but a whole table must not
  // mix languages, so the row is absent in German.
  expect(bundle?.ZBA).toBeUndefined();
  expect(list).toContainEqual({ code: "CGN", name: "Köln/Bonn" });
  // Keys with this ending are in the table for another use and must not show up as airports of
  // their own.
  expect(list.map(({ code }) => code)).not.toContain("AGA__display");
  const names = list.map(({ name }) => name);
  // `toSorted` returns a copy, so the list is compared with its own sorted version. The collation
  // is the German one, which puts "Köln" among the names with "Ko" and not behind "Kz".
  expect(names).toEqual(names.toSorted((a, b) => a.localeCompare(b, "de")));
  expect(missing).toEqual([]);
});

test("content-service keys", async () => {
  await i18n.changeLanguage("en-GB");
  const { result } = await renderHook(() => useCmsTranslation(["general"]));
  const { t } = result.current;

  // The key is trimmed, its slash becomes a colon and the namespace is put in front, which gives
  // "translationBundle:buttons:edit".
  expect(t(" buttons/edit ")).toBe("Edit");
  expect(t("pax/types:adult")).toBe("Adult");
  // With `true` the key is taken as it stands, with its own namespace; otherwise it would be
  // looked up under "translationBundle".
  expect(t("general:ok", true)).toBe("OK");
  expect(t(undefined)).toBe("");
  expect(t(" ")).toBe("");
});

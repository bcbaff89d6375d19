/*
 * Compares the built-in English and German texts: their keys, the values they take, their counted
 * forms and their empty texts. Both tables are flattened once into records from full key to text,
 * which the tests share. Known differences are listed above the tests and compared exactly, so a
 * test fails on a new difference and also when a listed one is gone.
 */
import { IntlMessageFormat } from "intl-messageformat";
import { OPTIMIZELY_NAMESPACE } from "../OptimizelyICU";
import { allTexts } from "../testing/allTexts";
import type { TextTable } from "./types";

type Texts = Record<string, string>;

/** Keys of one language only: its own content service leaves them out of, or adds them to, the other. */
const ONLY_ENGLISH = [
  "translationBundle:airports:ZBA",
  "translationBundle:tariffs:BSN",
  "translationBundle:tariffs:BST",
  "translationBundle:tariffs:ETH",
  "translationBundle:tariffs:ETN",
  "translationBundle:tariffs:EXH",
];
/**
 * Has to stay sorted, like the English list, because the result it is compared with is sorted.
 */
const ONLY_GERMAN = [
  "translationBundle:airportCities:ADA__display",
  "translationBundle:airportCities:AJA__display",
  "translationBundle:airportCities:ALY__display",
  "translationBundle:airportCities:AXD__display",
  "translationBundle:airportCities:HBE__display",
  "translationBundle:airports:AGA__display",
  "translationBundle:flightProductDetails:SH_GR_SAF__display",
];

/** Texts that take different values in the two languages. */
const OTHER_VALUES: Record<string, [english: string[], german: string[]]> = {
  "accessibility:passenger_selection:list": [["{{total}}"], ["{{text}}"]],
  "translationBundle:flightProductDetails:A_CHECKIN": [
    ["availability"],
    ["availability", "currency", "fee"],
  ],
  "translationBundle:flightProductDetails:F_BAGGAGE": [
    ["availability", "weight"],
    ["availability", "dimensions", "numberOfItems", "weight"],
  ],
  "translationBundle:flightProductDetails:SH_GR_SAF": [[], ["availability"]],
  "translationBundle:flightProductDetails:V_CHECKIN": [
    ["availability"],
    ["availability", "currency", "fee"],
  ],
  "translationBundle:flightProductDetails:Y_EJOURNAL": [[], ["availability"]],
};

/**
 * Joins the names on the way down with colons: a text ZBA in the group airports of
 * translationBundle gets the key "translationBundle:airports:ZBA". A group without texts leaves no
 * trace.
 */
const flatten = (table: TextTable, path: string[] = []): Texts =>
  Object.fromEntries(
    Object.entries(table).flatMap(([key, value]) =>
      typeof value === "string"
        ? [[[...path, key].join(":"), value]]
        : Object.entries(flatten(value, [...path, key])),
    ),
  );

/**
 * Collects argument names from a parsed ICU message, also from within the cases of a plural or
 * select. "{availability, select, yes {{fee}} other {}}" gives availability and fee.
 */
const argumentsOf = (elements: ReturnType<IntlMessageFormat["getAst"]>): string[] =>
  elements.flatMap((element) => {
    const cases = "options" in element ? Object.values(element.options) : [];
    // Type 0 is a literal, whose value is the text itself and not the name of an argument.
    const isText = element.type === 0;
    return [
      ...("value" in element && !isText ? [String(element.value)] : []),
      ...cases.flatMap(({ value }) => argumentsOf(value)),
    ];
  });

/** What a caller or a view has to fill or draw: placeholders, tokens and markup, or ICU arguments. */
const valuesOf = (key: string, text: string) => {
  // Content texts are ICU messages, the others use double braces. With ignoreTag, markup in a
  // message stays plain text and isn't compared.
  const values = key.startsWith(`${OPTIMIZELY_NAMESPACE}:`)
    ? argumentsOf(new IntlMessageFormat(text, "en", undefined, { ignoreTag: true }).getAst())
    : (text.match(/\{\{\w+\}\}|<\/?\w+>/g) ?? []);
  // Word order differs between languages and a value may occur in several cases, so each counts
  // once, in sorted order.
  return [...new Set(values)].sort();
};

const english = flatten(allTexts.en);
const german = flatten(allTexts.de);

const missingIn = (table: Texts, keys: string[]) => keys.filter((key) => !(key in table)).sort();

test("both languages hold the same keys", () => {
  expect(missingIn(german, Object.keys(english))).toEqual(ONLY_ENGLISH);
  expect(missingIn(english, Object.keys(german))).toEqual(ONLY_GERMAN);
});

test("both languages take the same values and markup", () => {
  // Keys that one language lacks are left to the test above. The sorted values are compared as
  // joined strings.
  const differences = Object.entries(english)
    .filter(([key]) => key in german)
    .map(([key, text]) => [key, [valuesOf(key, text), valuesOf(key, german[key] ?? "")]] as const)
    .filter(([, [inEnglish, inGerman]]) => String(inEnglish) !== String(inGerman));

  expect(Object.fromEntries(differences)).toEqual(OTHER_VALUES);
});

test("every counted text has both its forms, and both languages leave the same texts empty", () => {
  const countedKeys = Object.keys(english).filter((key) => english[key]?.includes("{{count}}"));
  // If either form holds the count, both are required: "bags_other" asks for "bags_one" as well.
  // Counted texts without such an ending are passed over. Only English is searched, since the
  // comparison of keys covers German.
  const pairs = countedKeys.flatMap((key) =>
    /_(one|other)$/.test(key)
      ? ["_one", "_other"].map((form) => key.replace(/_(one|other)$/, form))
      : [],
  );
  const emptyIn = (table: Texts) => Object.keys(table).filter((key) => table[key] === "");

  // Without any pair the next check would pass without having tested anything.
  expect(pairs.length).toBeGreaterThan(0);
  expect(missingIn(english, pairs)).toEqual([]);
  expect(emptyIn(german).sort()).toEqual(emptyIn(english).sort());
});

/*
 * Checks the served texts as a whole, flattened into pairs of key and text: both languages need
 * the same interface keys, German must differ from English, and each text has to parse as an ICU
 * message.
 */
import { IntlMessageFormat } from "intl-messageformat";
import type { TextGroup } from "../../src/services/backend/content/localizationRecords";
import { servedTexts } from "./servedTexts";

/**
 * Nested keys are joined by colons, so { errors: { late: "Too late" } } becomes ["errors:late",
 * "Too late"].
 */
const flatten = (texts: TextGroup, path = ""): [key: string, text: string][] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === "string" ? [[path + key, value]] : flatten(value, `${path + key}:`),
  );

/** Names of places, carriers and products may be the same in both languages, or missing in one. */
const isInterfaceText = ([key]: [string, string]) =>
  !/^(aircraftTypes|airportCities|airports|carriers|compartments|countries|currencies|flightProductDetails|tariffs):/.test(
    key,
  );

const english = flatten(servedTexts.en).filter(isInterfaceText);
const german = flatten(servedTexts.de).filter(isInterfaceText);

test("the interface is complete in both languages, and its German texts are German", () => {
  const germanTexts = Object.fromEntries(german);
  const keysOf = (texts: [string, string][]) => texts.map(([key]) => key).sort();
  expect(keysOf(german)).toEqual(keysOf(english));

  // Empty texts don't count as untranslated. A text under two keys is listed twice.
  const unchanged = english.filter(([key, text]) => text && germanTexts[key] === text);
  expect(unchanged.map(([, text]) => text).sort()).toEqual([
    "Dr.",
    "Extras",
    "IBAN",
    "Known Traveler Number",
    "Known Traveler Number (optional)",
    "Prof.",
    "Prof. Dr.",
    "TSA PreCheck",
    "TSA PreCheck",
  ]);
});

test("every text is a well-formed message", () => {
  const isWellFormed = (text: string) => {
    try {
      // The constructor throws on bad syntax; tags are taken as plain text.
      return Boolean(new IntlMessageFormat(text, "en", undefined, { ignoreTag: true }));
    } catch {
      return false;
    }
  };
  // Names are included here, unlike above.
  const texts = [...flatten(servedTexts.en), ...flatten(servedTexts.de)];
  expect(texts.filter(([, text]) => !isWellFormed(text))).toEqual([]);
});

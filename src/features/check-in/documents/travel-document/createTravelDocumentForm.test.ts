/*
 * Tests the rules of the typed passport by changing one field at a time in an otherwise valid
 * form. The translate function returns its key, so the expected messages are text keys and don't
 * depend on a language.
 */
import { createTravelDocumentForm } from "./createTravelDocumentForm";

const schema = createTravelDocumentForm((key) => key);
/**
 * Has to pass as it stands: were another field invalid, the first issue could belong to that one
 * instead of the field under test.
 */
const valid = {
  givenNames: "Ann",
  lastName: "Sample",
  gender: "FEMALE",
  dateOfBirth: "1990-02-03",
  nationality: "DEU",
  documentNumber: "C01X00T47",
  issuingCountryCode: "DEU",
  expiryDate: "2001-02-03",
};
const EMPTY = "general:empty_input";
const NAME = "travelDocumentDataManually/firstNames/error/invalidFormat";
const NUMBER = "travelDocumentDataManually/documentNumber/error/invalidFormat";

test.each([
  ["givenNames", ["Zoë Anne", "Jose\u0301", "Σοφία", "O\u2019Neill", "𞤀𞤣𞤢"], undefined],
  ["givenNames", ["O'Neill", "Anne-Marie", "Ann2"], NAME],
  ["lastName", ["van-Houten"], NAME],
  ["givenNames", ["  "], EMPTY],
  ["lastName", ["", " ", undefined], EMPTY],
  ["documentNumber", ["A1b2C", "A1b2C ", "A".repeat(20)], undefined],
  ["documentNumber", ["A1b2", "A".repeat(21), "C01 00T47", "CÄ1X00"], NUMBER],
  ["documentNumber", ["", undefined], EMPTY],
])("the field %s with %j says: %s", (name, values, message) => {
  // An expected undefined means that the value passes. Otherwise the first issue counts: "  " is
  // trimmed to "", which breaks both the minimum length and the pattern, and the message for an
  // empty field must come first.
  for (const value of values) {
    const { error } = schema.safeParse({ ...valid, [name]: value });
    expect(error?.issues[0]?.message).toBe(message);
  }
});

test.each([
  { gender: undefined },
  { dateOfBirth: undefined },
  { nationality: undefined },
  { expiryDate: undefined },
  { issuingCountryCode: "de" },
])("without %j there is nothing to save", (change) => {
  expect(schema.safeParse({ ...valid, ...change }).success).toBe(false);
});

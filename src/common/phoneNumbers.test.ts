import { isValidPhoneNumber } from "./isValidPhoneNumber";
import { normalizePhoneNumber, parseAutoFilledPhoneNumber } from "./phoneNumbers";

it.each([
  ["", ""],
  ["0", "+49"],
  ["00", "+49"],
  ["049", "+49"],
  ["0151 123", "+49151 123"],
  ["0049151", "+49151"],
  ["000151", "+49151"],
  ["0033612", "+33612"],
  ["49151", "+49151"],
  ["+49151", "+49151"],
  ["+33612", "+33612"],
  ["151", "151"],
])("normalises %p to %p", (typed, expected) => {
  expect(normalizePhoneNumber(typed)).toBe(expected);
});

it("drops the blanks of a number that was filled in at once", () => {
  expect(parseAutoFilledPhoneNumber("", "+49 151 1234")).toBe("+491511234");
  expect(parseAutoFilledPhoneNumber("", "+49 ")).toBe("+49 ");
  expect(parseAutoFilledPhoneNumber("+49", "+49 151 1234")).toBe("+49 151 1234");
});

it.each([
  ["+4915112345678", true],
  ["+491511234567", false],
  ["015112345678", false],
  ["+49", false],
  ["call +4915112345678", false],
  ["", false],
])("validity of %p: %p", (text, expected) => {
  expect(isValidPhoneNumber(text)).toBe(expected);
});

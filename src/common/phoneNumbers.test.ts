import { isValidPhoneNumber } from "./isValidPhoneNumber";
import {
  GROUPED_PHONE_NUMBER,
  normalizePhoneNumber,
  parseAutoFilledPhoneNumber,
} from "./phoneNumbers";
import { tidyPhoneNumber } from "./tidyPhoneNumber";

it.each([
  ["", ""],
  ["0", "0"],
  ["(00", "(00"],
  ["000", "000"],
  ["049", "+4949"],
  ["0151 123", "+49151 123"],
  ["(0151) 123", "+49151 123"],
  ["0 (0)151 123", "+49 (0)151 123"],
  [" 06 698", " 06 698"],
  ["00-43-660", "+43-660"],
  ["+49151)", "+49151"],
  ["+49 (0)151", "+49 (0)151"],
  ["00 (43) 660 123", "+43 660 123"],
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

/** A phone drops the answer to a text that has changed in the meantime. */
it.each([1, 2, 3, 4])(
  "normalises numbers that are typed %p keys ahead of the answers",
  (keysPerAnswer) => {
    const type = (keys: string) => {
      let shown = "";
      let stored = "";
      [...keys].forEach((key, index) => {
        shown += key;
        stored = normalizePhoneNumber(shown);
        if ((index + 1) % keysPerAnswer === 0) shown = stored;
      });
      return stored;
    };
    expect(type("0151 23456789")).toBe("+49151 23456789");
    expect(type("04921 123456")).toBe("+494921 123456");
    expect(type("0043660123")).toBe("+43660123");
    expect(type("+49 (0)151")).toBe("+49 (0)151");
  },
);

it("drops the blanks of a number that was filled in at once", () => {
  expect(parseAutoFilledPhoneNumber("", "+49 151 1234")).toBe("+491511234");
  expect(parseAutoFilledPhoneNumber("", "+49 ")).toBe("+49 ");
  expect(parseAutoFilledPhoneNumber("+49", "+49 151 1234")).toBe("+49 151 1234");
});

it.each([
  ["+49 (0)151 / 234\u201156\u00a0789 ", "+4915123456789"],
  ["\u202a0049 151.23456789\u202c", "+4915123456789"],
  ["+49 0151 23456789", "+4915123456789"],
  ["0043 1 5123456", "+4315123456"],
  ["+39 (0)6 698 12345", "+390669812345"],
  ["+36 (06) 1 234 5678", "+3612345678"],
  ["(0)151 234", "0151234"],
  // In the right format already, also for countries and numbers that nobody knows.
  ["+39 06 698 12345 ", "+39 06 698 12345"],
  ["+999 151-234", "+999 151-234"],
  ["030 123/456", "030 123/456"],
  ["+999 (0)151 234", "+999151234"],
  // More than a number.
  ["+49 30 1234567 ext. 12", "+49 30 1234567 ext. 12"],
])("%p is sent as %p", (text, expected) => {
  expect(tidyPhoneNumber(text, GROUPED_PHONE_NUMBER)).toBe(expected);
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

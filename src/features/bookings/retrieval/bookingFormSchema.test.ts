/*
 * Checks the form schema by changing one field at a time in an otherwise valid form. One table
 * covers refused entries with their messages, another the cleaned values that come out, and two
 * further tests cover flight number lookalikes and the messages of other schemas.
 */
import { z } from "zod";
import { i18n, languageReady } from "@/i18n/i18n";
import { patterns } from "@/ui/forms/patterns";
import { bookingFormSchema } from "./bookingFormSchema";

const form = {
  lastName: "Falk",
  bookingRef: "97897095",
  deptDate: "2027-01-04",
  tourOperator: "0",
};

/**
 * The schema expects each field as an object with a value, so the plain strings are wrapped first.
 */
const check = (changes: Partial<typeof form>) => {
  const values = Object.entries({ ...form, ...changes });
  return bookingFormSchema.safeParse(
    Object.fromEntries(values.map(([name, value]) => [name, { value }])),
  );
};

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

// Two blanks pass the minimum length, which is checked before trimming, and then fail as not
// alphabetic. " 12345 " is trimmed first and has five characters, one below the minimum of six;
// "123456789012" has twelve, one above the maximum of eleven.
test.each<[Partial<typeof form>, string]>([
  [{ lastName: "" }, "Please enter at least 1 characters."],
  [{ lastName: "  " }, "Please enter only letters."],
  [{ lastName: "Wa\u0141\u0119sa" }, "Please enter only letters."],
  [{ lastName: "Falk2" }, "Please enter only letters."],
  [{ bookingRef: " 12345 " }, "too few characters"],
  [{ bookingRef: "123456789012" }, "too many characters"],
  [{ bookingRef: "ABC-123" }, "invalid format"],
  [{ bookingRef: "12345678/" }, "invalid format"],
  [{ deptDate: "" }, "date.departure"],
  [{ deptDate: "04.01.2027" }, "Please enter a valid date."],
])("%j: %s", (changes, message) => {
  const { error } = check(changes);
  const [field = ""] = Object.keys(changes);
  const { fieldErrors } = z.flattenError(error as z.ZodError<Record<string, unknown>>);
  // Also proves that the unchanged fields raise no error.
  expect(Object.keys(fieldErrors)).toEqual([field]);
  // A field can fail several checks; the form shows the first message, so only that one is
  // compared.
  expect(fieldErrors[field]?.[0]).toContain(message);
});

// Values are trimmed, a curled apostrophe becomes a plain one, and u with a combining diaeresis
// becomes the single character ü.
test.each<[Partial<typeof form>, Partial<typeof form>]>([
  [{ lastName: " Müller-Lüdenscheidt " }, { lastName: "Müller-Lüdenscheidt" }],
  [{ lastName: "O\u2019Connell" }, { lastName: "O'Connell" }],
  [{ lastName: "Mu\u0308ller" }, { lastName: "Müller" }],
  [{ bookingRef: " VUVOZ8 " }, { bookingRef: "VUVOZ8" }],
  [{ bookingRef: "1234567-1" }, { bookingRef: "1234567-1" }],
  [{ bookingRef: "12345678/12" }, { bookingRef: "12345678/12" }],
])("%j passes as %j", (changes, expected) => {
  const [[field, value] = []] = Object.entries(expected);
  expect(check(changes).data).toMatchObject({ [String(field)]: { value } });
});

// Lower case and a closing letter still count as a flight number, but five digits are too many.
test("some flight numbers are possible codes", () => {
  const looksLikeFlight = (code: string) => patterns.flightNumber.pattern.test(code);
  expect(["QV1504", "qv12a", "VUVOZ8", "QV15045"].map(looksLikeFlight)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// The maximum length gets the app's wording and "own" wins over it, while the wrong type keeps
// zod's text.
test("other schemas of the app get the same messages, unless they have their own", () => {
  const getMessage = (schema: z.ZodType, value: unknown) =>
    schema.safeParse(value).error?.issues[0]?.message;
  expect(getMessage(z.string().max(2), "abc")).toBe("Please enter no more than 2 characters.");
  expect(getMessage(z.string().min(3, "own"), "ab")).toBe("own");
  expect(getMessage(z.number(), "ab")).toContain("expected number");
});

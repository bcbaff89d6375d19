/*
 * Writes the machine lines of a person, makes chosen marks of the lower one unclear and checks
 * what parsePassport gets from them. The day is fixed, so that the century of a birth date doesn't
 * depend on when the tests run.
 */
import { type Person, writePassportLines } from "../../../../../tools/passports/writeMachineLines";
import { O_OR_ZERO, parsePassport } from "./parsePassport";

const person: Person = {
  ...{ lastName: "SUHARTO", firstName: "", country: "IDN", number: "B0O123456" },
  ...{ birth: "300615", sex: "M", expiry: "350101" },
};
const today = new Date(2030, 5, 14);

const parse = (changes: Partial<Person> = {}, unclear = /$^/g) => {
  const [upper = "", lower = ""] = writePassportLines({ ...person, ...changes });
  return parsePassport(upper, lower.replace(unclear, O_OR_ZERO), today);
};

test.each([
  ["300614", { year: 2030, month: 6, day: 14 }],
  ["300615", { year: 1930, month: 6, day: 15 }],
  ["84<<<<", { year: 1984 }],
])("a birth date lies in the past: %s", (birth, date) => {
  expect(parse({ birth })?.dateOfBirth).toEqual(date);
});

test("people with one name have no first name", () => {
  expect(parse()).toMatchObject({ firstName: "", lastName: "SUHARTO" });
});

// An O counts 24 and a zero 0, with weights 7, 3, 1. In "OO1234567" both O's add 24 · 7 + 24 · 3 =
// 240, which ends in 0, so "00" fits the same check digits and the number stays open.
test.each([
  ["B0O123456", /O/, "B0O123456"],
  ["B0O123456", /(?<=^B)0/, "B0O123456"],
  ["OO1234567", /(?<=^O)O/, "OO1234567"],
  ["OO1234567", /O/g, undefined],
  ["AB0CDO123", /(?<=^AB)0|O/g, undefined],
  ["AB<123456", /$^/, undefined],
])(
  "in %s the check digit tells an O from a zero, unless several readings hold",
  (number, unclear, read) => {
    expect(parse({ number }, unclear)?.documentNumber).toBe(read);
  },
);

test("a wrong mark leaves nothing", () => {
  const [upper = "", lower = ""] = writePassportLines(person);
  // A 7 in place of the 1 adds 6 · 7 = 42 to the weighted sum, so the check digit of the expiry no
  // longer fits.
  expect(parsePassport(upper, lower.replace("350101", "350701"), today)).toBeUndefined();
});

import { type Person, writePassportLines } from "../../../../../tools/passports/writeMachineLines";
import { parsePassport } from "./parsePassport";

const person: Person = {
  ...{ lastName: "SUHARTO", firstName: "", country: "IDN", number: "B0O123456" },
  ...{ birth: "300615", sex: "M", expiry: "350101" },
};
const today = new Date(2030, 5, 14);

const parse = (changes: Partial<Person> = {}, misread = /$^/) => {
  const [upper = "", lower = ""] = writePassportLines({ ...person, ...changes });
  return parsePassport(
    upper,
    lower.replace(misread, (mark) => (mark === "O" ? "0" : "O")),
    today,
  );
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

test("the check digit tells an O from a zero, unless both readings hold", () => {
  expect(parse({}, /O/)?.documentNumber).toBe("B0O123456");
  expect(parse({ number: "AB0CDO123" }, /O/)?.documentNumber).toBeUndefined();
});

test("a wrong mark leaves nothing", () => {
  const [upper = "", lower = ""] = writePassportLines(person);
  expect(parsePassport(upper, lower.replace("350101", "350701"), today)).toBeUndefined();
});

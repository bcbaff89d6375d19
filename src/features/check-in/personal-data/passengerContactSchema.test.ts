import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import {
  type ContactValidation,
  passengerContactSchema,
  validateField,
} from "./passengerContactSchema";

beforeAll(() => languageReady);

test.each([
  ["phone", "+49 15112345678", true],
  ["phone", "+4930123456", true],
  ["phone", "+49 1511234567", false],
  ["phone", "+12345", false],
  ["phone", "0049301234567", false],
  ["phone", "+0912345678", false],
  ["phone", "+49  301234567", false],
  ["phone", "+49 1234", false],
  ["email", "ann+x@mail.example.de", true],
  ["email", "pat.o'neill@mail.example", true],
  ["email", "a%b@mail.example", true],
  ["email", "a..b@mail.example", true],
  ["email", "ann@example.d", false],
  ["email", "an n@example.de", false],
  ["email", `${"a".repeat(50)}@mail.test`, true],
  ["email", `${"a".repeat(51)}@mail.test`, false],
] as const)("the %s %s is accepted: %s", (field, value, isAccepted) => {
  expect(passengerContactSchema.shape[field].safeParse(value).success).toBe(isAccepted);
});

test("a field's message comes in the language of the moment and goes with the next good value", async () => {
  let validation: ContactValidation = { phoneValidationError: "kept" };
  const check = async (value: string | undefined) => {
    validateField("email", value, (change) => {
      validation = typeof change === "function" ? change(validation) : change;
    });
    await wait(5);
    return validation.emailValidationError;
  };

  expect(await check("")).toBe("Enter the email address in a valid format");
  await i18n.changeLanguage("de-DE");
  expect(await check(undefined)).toBe("Geben Sie die E-Mail-Adresse in einem gültigen Format ein.");
  expect(await check(`${"a".repeat(60)}@example.com`)).toBe(
    "Bitte geben Sie maximal 60 Zeichen ein",
  );
  expect(await check("ann@example.com")).toBeUndefined();
  expect(validation.phoneValidationError).toBe("kept");
});

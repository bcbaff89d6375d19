import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { getPaxNationalityResidenceText } from "./countries";
import { getPersonalDataState } from "./passengerRules";
import {
  type ContactValidation,
  getRegulatoryAddressResidenceSchema,
  passengerContactSchema,
  validateField,
} from "./passengerSchemas";

beforeAll(() => languageReady);

const needsNationality = {
  missingAcceptanceCriteria: [
    { criteriaType: "NATIONALITY", criteriaSubtype: "NO_SUBTYPE", mandatory: true },
  ],
} satisfies Partial<DeliveryPax>;
const contact = { contactEmailAddress: "ann@example.com", contactPhoneNumber: "+4930123456" };

test.each<[string, Partial<DeliveryPax>, object]>([
  ["an infant", { paxTypeId: "INFANT" }, { isPersonalDataCompleted: true, isReadonly: true }],
  [
    "an infant with a seat",
    { paxTypeId: "INFANT_WITH_SEAT" },
    { isPersonalDataCompleted: false, isReadonly: false },
  ],
  [
    "an adult who owes the nationality",
    { ...contact, ...needsNationality },
    { isPersonalDataCompleted: false, shouldDisplayNationalityInput: true },
  ],
  [
    "an adult who has told it",
    { ...contact, ...needsNationality, nationality: "DEU" },
    { isPersonalDataCompleted: true, shouldDisplayCountryInfo: true },
  ],
  [
    "an adult without a phone number",
    { ...contact, contactPhoneNumber: "" },
    { isPersonalDataCompleted: false, hasContactInfo: false },
  ],
])("the personal data of %s", (_, passenger, expected) => {
  expect(getPersonalDataState(createDeliveryPax(1, passenger))).toMatchObject(expected);
});

test("nationality and residence are told by name, unknown ones not at all", () => {
  const countries = [
    { id: "XX", cmsKey: "countries/XX" },
    { id: "DE", isoCode3L: "DEU", cmsKey: "countries/DE" },
    { id: "FR", isoCode3L: "FRA", cmsKey: "countries/FR" },
  ];
  i18n.addResourceBundle("en", "translationBundle", { countries: { DE: "Germany", FR: "France" } });
  const tell = (nationality?: string, countryOfResidence?: string) =>
    getPaxNationalityResidenceText({ nationality, countryOfResidence }, countries);

  expect(tell("FRA", "DEU")).toBe("France, Germany");
  expect(tell(undefined, "DEU")).toBe("Germany");
  expect(tell("USA", undefined)).toBe("");
});

const fields = {
  ...passengerContactSchema.shape,
  ...getRegulatoryAddressResidenceSchema().shape,
};

test.each([
  ["phone", "+49 12345678901", true],
  ["phone", "+123456", true],
  ["phone", "+12345", false],
  ["phone", "0049123456", false],
  ["phone", "+0912345678", false],
  ["phone", "+49  12345678", false],
  ["phone", "+49 1234", false],
  ["email", "ann+x@mail.example.de", true],
  ["email", "ann@example.d", false],
  ["email", "an n@example.de", false],
  ["email", `${"a".repeat(50)}@mail.test`, true],
  ["email", `${"a".repeat(51)}@mail.test`, false],
  ["zipCode", "33101", true],
  ["zipCode", "3310", false],
  ["zipCode", "331011", false],
] as const)("the %s %s is accepted: %s", (field, value, isAccepted) => {
  expect(fields[field].safeParse(value).success).toBe(isAccepted);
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

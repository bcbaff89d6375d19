/*
 * Checks the personal data flags and the country text against small, partly filled passengers. The
 * first test runs once for each row of its table, laying the row's fields over what
 * `createDeliveryPax` makes. The second puts its own country names into i18n before it asks for
 * any text.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { getPaxNationalityResidenceText } from "./countries";
import { getPersonalDataState } from "./passengerRules";

// Returning `languageReady` lets the runner wait for it before the first test.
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
  // Compares just the flags that the row names; the others may have any value.
  expect(getPersonalDataState(createDeliveryPax(1, passenger))).toMatchObject(expected);
});

test("nationality and residence are told by name, unknown ones not at all", () => {
  // The first entry has no `isoCode3L`, so a search by that code has to pass over it.
  const countries = [
    { id: "XX", cmsKey: "countries/XX" },
    { id: "DE", isoCode3L: "DEU", cmsKey: "countries/DE" },
    { id: "FR", isoCode3L: "FRA", cmsKey: "countries/FR" },
  ];
  i18n.addResourceBundle("en", "translationBundle", { countries: { DE: "Germany", FR: "France" } });
  const tell = (nationality?: string, countryOfResidence?: string) =>
    getPaxNationalityResidenceText({ nationality, countryOfResidence }, countries);

  expect(tell("FRA", "DEU")).toBe("France, Germany");
  // An absent code must not be searched for: undefined would equal the missing `isoCode3L` of the
  // first entry and find that one.
  expect(tell(undefined, "DEU")).toBe("Germany");
  // No entry has this code, so nothing is left to join and the text is empty.
  expect(tell("USA", undefined)).toBe("");
});

/*
 * Checks the rules for single fields of the passport form and of the address form, one wrong value
 * at a time. Each row goes through the schema that its hook returns, and findErrors turns the
 * outcome into messages to compare with the translated text.
 */
import { renderHook } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { useApisFirstDestinationAddressSchema } from "./address/useFirstNightAddressForm";
import { findErrors } from "./findErrors";
import { usePassengerDetailsFormSchema } from "./passport/usePassengerDetailsFormSchema";

// The expected texts are looked up by i18n.t while the tests run, so the language has to be loaded
// first.
beforeAll(() => languageReady);

/**
 * Breaks no rule, so that a row's message comes from its own change.
 */
const right = { firstName: "Anna", lastName: "Holm", travelDocumentNumber: "C01X00T47" };

// An empty name breaks both the minimum length and the pattern, and findErrors keeps the later
// message. An empty document number passes its pattern, which allows no characters, so
// "empty_input" remains. The 27 letters with "üü" are 29 characters as typed, within the limit of
// 30, and exceed it once the umlauts are converted.
test.each([
  [{ firstName: "Änne-Marie" }, undefined],
  [{ firstName: "Sinéad" }, "msg_name_invalid"],
  [{ lastName: "O'Connell" }, "msg_name_invalid"],
  [{ lastName: "  " }, "msg_name_invalid"],
  [{ lastName: "" }, "msg_name_invalid"],
  [{ lastName: `${"a".repeat(27)}üü` }, "msg_name_length_invalid"],
  [{ lastName: undefined }, "msg_please_enter"],
  [{ travelDocumentNumber: "C".repeat(16) }, "msg_passport_length_invalid"],
  [{ travelDocumentNumber: "C01-X" }, "msg_alphnumeric_invalid"],
  [{ travelDocumentNumber: "" }, "empty_input"],
])("of a passport, %j gives %s", async (change, message) => {
  const { result } = await renderHook(usePassengerDetailsFormSchema);
  expect(Object.values(findErrors(result.current, { ...right, ...change }))).toEqual(
    message ? [i18n.t(`general:${message}`)] : [],
  );
});

// "3313a" has the five characters of a right postal code, so it is the letter that is refused.
test.each([
  [{ postalCode: "33139", city: "Miami Beach", street: "12 Lime Court" }, undefined],
  [{ postalCode: "" }, "msg_postal_code_length_invalid"],
  [{ postalCode: "3313" }, "msg_postal_code_length_invalid"],
  [{ postalCode: "3313a" }, "msg_numeric_invalid"],
  [{ city: "Köln" }, "msg_letters_space"],
  [{ street: "Lime-Court 1" }, "msg_alphanumeric_space"],
  [{ flightNumber: "QV 2198" }, undefined],
  [{ flightNumber: "QV-2198" }, "msg_alphanumeric_space"],
  [{ accomodationName: "" }, "empty_input"],
])("of an address, %j gives %s", async (address, message) => {
  const { result } = await renderHook(useApisFirstDestinationAddressSchema);
  expect(Object.values(findErrors(result.current, address))).toEqual(
    message ? [i18n.t(`general:${message}`)] : [],
  );
});

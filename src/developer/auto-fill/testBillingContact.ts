/**
 * Holds one fixed billing contact and the surname it shares with the generated test passengers.
 */
export const TEST_SURNAME = "Tester";

export const testBillingContact = {
  firstName: "Billie",
  lastName: TEST_SURNAME,
  addressLine1: "Teststr. 1",
  postalCode: "10115",
  city: "Berlin",
  federalState: "BE",
  countryId: "DE",
  email: "test@skarvo.example",
  mobilePhone: "+493023125000",
};

/*
 * Builds the form data of one test passenger from a passenger type and a position, and throws
 * outside staging.
 */
import { capitalizeFirstLetter } from "@/common/names";
import { isEnvStaging } from "@/config/environments";
import { AcademicTitle, Gender, PaxTypeId } from "@/services/backend/cart/enumerations";
import { generateDateOfBirth } from "./generateDateOfBirth";
import { TEST_SURNAME } from "./testBillingContact";

/** The index counts the passengers of the same type, so that all names of a cart differ. */
export const generateSimpleMockPassengerData = (paxTypeId: string, index: number) => {
  if (!isEnvStaging()) {
    throw new Error("Mock passenger data should only be used in development mode");
  }
  // The operator looks at the enum's member names. With "ADULT" and index 0 the first name becomes
  // "Adult1"; an id that is no member name leaves it undefined.
  const isKnownType = paxTypeId in PaxTypeId;
  // Index 0 gives a man, with a doctor's title if he is an adult; index 1 gives a woman without a
  // title.
  const isEven = index % 2 === 0;
  return {
    firstName: isKnownType
      ? `${capitalizeFirstLetter(paxTypeId.toLowerCase())}${index + 1}`
      : undefined,
    lastName: TEST_SURNAME,
    gender: isEven ? Gender.MALE : Gender.FEMALE,
    title: paxTypeId === PaxTypeId.ADULT && isEven ? AcademicTitle.DR : undefined,
    dateOfBirth: generateDateOfBirth(paxTypeId),
  };
};

export type MockPassengerData = ReturnType<typeof generateSimpleMockPassengerData>;

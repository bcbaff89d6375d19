/*
 * Holds the rules on passengers that need no screen: when details are complete, which translation
 * key belongs to a title or type, and how names and groups are formed. The key functions return
 * only the last part, so the caller puts the prefix in front. Groups follow the order of the
 * PaxTypeId values, and within a group the order of the list stays.
 */
import { addSpacesBetween } from "@/common/texts";
import { AcademicTitle, PaxTypeId } from "@/services/backend/cart/enumerations";
import type { CartPax } from "@/services/backend/cart/records";

/**
 * Middle name and title may be missing. An empty string counts as missing as well.
 */
export const isPassengerDetailsComplete = ({
  firstName,
  lastName,
  dateOfBirth,
  gender,
}: CartPax): boolean => Boolean(firstName && lastName && dateOfBirth && gender);

/** Under "translationBundle:pax:academicTitle:". */
const titleKeys: Record<AcademicTitle, string> = {
  [AcademicTitle.DR]: "dr",
  [AcademicTitle.PROF]: "prof",
  [AcademicTitle.PROF_DR]: "profDr",
};

export const getPassengerTitleTranslationKey = (title?: AcademicTitle): string =>
  title ? titleKeys[title] : "";

/** Under "translationBundle:pax:types:" and "translationBundle:pax:age:". */
const typeKeys: Record<PaxTypeId, string> = {
  [PaxTypeId.ADULT]: "adult",
  [PaxTypeId.ADOLESCENT]: "youngAdult",
  [PaxTypeId.CHILD]: "child",
  [PaxTypeId.INFANT]: "infant",
};

export const getPassengerTypeTranslationKey = (paxTypeId?: PaxTypeId): string =>
  paxTypeId ? typeKeys[paxTypeId] : "";

/** Several passengers of a type are numbered. */
export const formatPassengerTypeTitle = (type: string, index: number, count: number): string =>
  count === 1 ? type : `${type} ${index + 1}`;

/**
 * Takes the title as text ready to show, not as an AcademicTitle.
 */
export const formatPassengerFullNameWithTitle = (
  { firstName, middleName, lastName }: CartPax,
  title?: string,
): string => addSpacesBetween([title, firstName, middleName, lastName]);

/** From the oldest to the youngest; whoever has no type is left out. */
export const groupPassengersByType = (passengers: readonly CartPax[] = []): CartPax[][] =>
  Object.values(PaxTypeId)
    .map((type) => passengers.filter(({ paxTypeId }) => paxTypeId === type))
    .filter(({ length }) => length > 0);

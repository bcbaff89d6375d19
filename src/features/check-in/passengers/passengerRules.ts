/*
 * Works out from one passenger's record what to call them, whether they count as an infant and
 * what the service still misses. `getPersonalDataState` combines the last two with the values
 * already on the record into the flags that the card and the step read. The functions that accept
 * an undefined passenger answer without throwing.
 */
import { AcceptanceCriteriaType, PaxTypeId } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";

export const formatPaxName = ({ firstName = "", lastName = "" }: DeliveryPax): string =>
  `${firstName} ${lastName}`.trim();

/** An infant with a seat of its own is none here. */
export const isPaxInfant = (passenger: DeliveryPax | undefined): boolean =>
  passenger?.paxTypeId === PaxTypeId.INFANT;

/** Whether the service still needs something of this kind from the passenger. */
export const checkMissingAcceptanceCriteria = (
  type: AcceptanceCriteriaType,
  passenger: DeliveryPax | undefined,
): boolean =>
  passenger?.missingAcceptanceCriteria?.some(({ criteriaType }) => criteriaType === type) ?? false;

/** What the step for personal data shows and asks of one passenger. */
export interface PersonalDataState {
  hasContactInfo: boolean;
  shouldDisplayNationalityInput: boolean;
  shouldDisplayCountryOfResidenceInput: boolean;
  isPersonalDataCompleted: boolean;
  /**
   * True just for an infant with neither country field to show. One whose nationality is missing
   * gets the field, so the card stays editable.
   */
  isReadonly: boolean;
  shouldDisplayCountryInfo: boolean;
}

export function getPersonalDataState(passenger: DeliveryPax | undefined): PersonalDataState {
  const { NATIONALITY, COUNTRYOFRESIDENCE } = AcceptanceCriteriaType;
  const needsNationality = checkMissingAcceptanceCriteria(NATIONALITY, passenger);
  const needsResidence = checkMissingAcceptanceCriteria(COUNTRYOFRESIDENCE, passenger);
  const hasNationality = Boolean(passenger?.nationality);
  const hasResidence = Boolean(passenger?.countryOfResidence);
  // Both parts are needed: an address with an empty phone number counts as no contact info.
  const hasContactInfo = Boolean(passenger?.contactEmailAddress && passenger.contactPhoneNumber);
  const isInfant = isPaxInfant(passenger);
  // A value already there keeps its field on show even when the service doesn't list it as
  // missing.
  const shouldDisplayNationalityInput = needsNationality || hasNationality;
  const shouldDisplayCountryOfResidenceInput = needsResidence || hasResidence;

  return {
    hasContactInfo,
    shouldDisplayNationalityInput,
    shouldDisplayCountryOfResidenceInput,
    isPersonalDataCompleted:
      (!needsNationality || hasNationality) &&
      (!needsResidence || hasResidence) &&
      (isInfant || hasContactInfo),
    isReadonly: isInfant && !shouldDisplayNationalityInput && !shouldDisplayCountryOfResidenceInput,
    shouldDisplayCountryInfo: hasNationality || hasResidence,
  };
}

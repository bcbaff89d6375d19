/*
 * Defines a passenger twice: `updateDeliveryPax` holds the members that a write may change, and
 * `deliveryPax` extends it with those checked on reading. Both are loose, so a passenger that was
 * read can be sent back whole without losing undeclared members. The rules in the smaller schema
 * thus apply in both directions, while those added by the extension, such as the length of a name,
 * can't block a write.
 */
import { z } from "zod";

import {
  AcademicTitle,
  AcceptanceCriteriaSubtype,
  AcceptanceCriteriaType,
  DocumentType,
  Gender,
  PaxTypeId,
} from "./enumerations";
import { carrierCode, countryCode } from "./fieldRules";

/**
 * Exactly two capital letters, so "FL" passes and "Florida" fails.
 */
const stateCode = z.string().regex(/^[A-Z]{2}$/);
/**
 * Exactly five digits, kept as text because a leading zero counts; "3310" fails.
 */
const zipCode = z.string().regex(/^\d{5}$/);
/**
 * Needs at least one character that isn't white space, so " " fails, and allows 30 characters at
 * most.
 */
const name = z.string().max(30).regex(/\S/);

/**
 * Exported so that other code can use the same limit as the schema.
 */
export const LONGEST_EMAIL_ADDRESS = 60;
/** Wide enough for everything that the contact form takes: a stricter rule would block the write. */
const emailAddress = z.email({ pattern: z.regexes.unicodeEmail }).max(LONGEST_EMAIL_ADDRESS);

const frequentTravelerNumber = z.looseObject({ carrierId: carrierCode, number: z.string() });
export type FrequentTravelerNumber = z.infer<typeof frequentTravelerNumber>;

/**
 * `declined` is the one required member. `{ declined: false }` is valid without a name or number,
 * so completeness has to be checked elsewhere.
 */
const emergencyContact = z.looseObject({
  id: z.string().optional(),
  declined: z.boolean(),
  firstName: z.string().optional(),
  lastName: z.string().optional(),
  countryCode: countryCode.optional(),
  phoneNumber: z.string().optional(),
  comment: z.string().optional(),
});
export type EmergencyContact = z.infer<typeof emergencyContact>;

/**
 * `objectType` is the literal that the union below uses to pick a schema, so an address is checked
 * against the rules of its own kind alone.
 */
const regulatoryAddressResidence = z.looseObject({
  objectType: z.literal("RegulatoryAddressResidence"),
  id: z.string().optional(),
  addressLine: z.string(),
  city: z.string(),
  zipCode,
  countryCode,
  stateCode,
});
export type RegulatoryAddressResidence = z.infer<typeof regulatoryAddressResidence>;

/**
 * Takes a ship's name in place of an address line and has no zip code rule.
 */
const regulatoryAddressCruise = z.looseObject({
  objectType: z.literal("RegulatoryAddressCruise"),
  id: z.string().optional(),
  cruiseName: z.string(),
  city: z.string(),
  countryCode,
  stateCode,
});
export type RegulatoryAddressCruise = z.infer<typeof regulatoryAddressCruise>;

/**
 * Declares neither a city nor a country, so code that handles all the addresses must narrow by
 * `objectType` before reading those.
 */
const regulatoryAddressCar = z.looseObject({
  objectType: z.literal("RegulatoryAddressCar"),
  id: z.string().optional(),
  itineraryPlanned: z.string(),
  zipCode,
  stateCode,
});
export type RegulatoryAddressCar = z.infer<typeof regulatoryAddressCar>;

/**
 * Has no members besides its kind; anything else sent along is kept unchecked.
 */
const regulatoryAddressTransit = z.looseObject({
  objectType: z.literal("RegulatoryAddressTransit"),
});
export type RegulatoryAddressTransit = z.infer<typeof regulatoryAddressTransit>;

/** Where a passenger stays in the country of arrival. */
const regulatoryAddress = z.discriminatedUnion("objectType", [
  regulatoryAddressResidence,
  regulatoryAddressCruise,
  regulatoryAddressCar,
  regulatoryAddressTransit,
]);
/**
 * Narrowing on `objectType` gives the matching record, for example `cruiseName` after
 * "RegulatoryAddressCruise".
 */
export type RegulatoryAddress = z.infer<typeof regulatoryAddress>;

/**
 * No member is required, so a half-filled document parses. The dates are plain strings without a
 * check of their form.
 */
const regulatoryDocument = z.looseObject({
  id: z.string().optional(),
  errorMessage: z.string().optional(),
  documentType: z.enum(DocumentType).optional(),
  documentNumber: z.string().optional(),
  firstName: z.string().optional(),
  middleName: z.string().optional(),
  lastName: z.string().optional(),
  issuanceDate: z.string().optional(),
  expiryDate: z.string().optional(),
  issuingCity: z.string().optional(),
  issuingCountryCode: countryCode.optional(),
  scanned: z.boolean().optional(),
});
export type RegulatoryDocument = z.infer<typeof regulatoryDocument>;

/**
 * `mandatory` is required, so a reader can tell a criterion that must be met from one that needn't
 * be.
 */
const missingAcceptanceCriteria = z.looseObject({
  code: z.string().optional(),
  criteriaType: z.enum(AcceptanceCriteriaType),
  criteriaSubtype: z.enum(AcceptanceCriteriaSubtype),
  mandatory: z.boolean(),
  message: z.string().optional(),
});
export type MissingAcceptanceCriteria = z.infer<typeof missingAcceptanceCriteria>;

/** What a write may change. Passengers are sent back whole; their other fields go along unchecked. */
export const updateDeliveryPax = z.looseObject({
  id: z.string().regex(/\w{16}/),
  gender: z.enum(Gender).optional(),
  dateOfBirth: z.string().optional(),
  selected: z.boolean().default(true),
  contactPhoneNumber: z.string().max(25).regex(/\d/).optional(),
  contactEmailAddress: emailAddress.optional(),
  frequentTravelerNumbers: z.array(frequentTravelerNumber).optional(),
  countryOfResidence: countryCode.optional(),
  nationality: countryCode.optional(),
  emergencyContact: emergencyContact.optional(),
  regulatoryAddress: regulatoryAddress.optional(),
  regulatoryDocuments: z.array(regulatoryDocument).optional(),
});
/**
 * The input side of the schema: `selected` may be left out here, because parsing fills in true.
 */
export type UpdateDeliveryPax = z.input<typeof updateDeliveryPax>;

/** `accompanyingPaxId` is, on an infant, the passenger that it travels with. */
export const deliveryPax = updateDeliveryPax.extend({
  paxTypeId: z.enum(PaxTypeId),
  title: z.enum(AcademicTitle).optional(),
  firstName: name.optional(),
  middleName: name.optional(),
  lastName: name.optional(),
  age: z.int().min(0).max(150).optional(),
  contactLanguage: z
    .string()
    .regex(/^[A-Z]{2}$/)
    .optional(),
  accompanyingPaxId: z.string().optional(),
  staff: z.boolean().optional(),
  missingAcceptanceCriteria: z.array(missingAcceptanceCriteria).optional(),
});
/**
 * The output side of the schema: `selected` is always a boolean here, since the default has been
 * applied.
 */
export type DeliveryPax = z.infer<typeof deliveryPax>;

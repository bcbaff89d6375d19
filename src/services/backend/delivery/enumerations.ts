/*
 * Defines the fixed sets of words used in delivery records, each as an object and a type of the
 * same name. `.enum` turns a list into an object whose keys equal their values, so `Gender.MALE`
 * is "MALE". The record schemas pass these objects back to `z.enum`, which then refuses any other
 * word. Adding or removing a word here therefore changes both the types and what is accepted at
 * run time.
 */
import { z } from "zod";

/** Only "INFANT" is an infant to the app; one with a seat of its own counts like a child. */
export const PaxTypeId = z.enum([
  "ADULT",
  "ADOLESCENT",
  "CHILD",
  "INFANT",
  "INFANT_WITH_SEAT",
  "EXTRA_SEAT",
  "CABIN_BAGGAGE",
]).enum;
/**
 * `keyof` works here because keys and values are the same words; an object with differing values
 * would give the wrong type.
 */
export type PaxTypeId = keyof typeof PaxTypeId;

export const Gender = z.enum(["MALE", "FEMALE", "UNDISCLOSED"]).enum;
export type Gender = keyof typeof Gender;

/**
 * "PROF_DR" is a value of its own, so holding both titles is one choice and not a list.
 */
export const AcademicTitle = z.enum(["DR", "PROF", "PROF_DR"]).enum;
export type AcademicTitle = keyof typeof AcademicTitle;

export const DocumentType = z.enum([
  "PASSPORT",
  "VISA",
  "KNOWN_TRAVELLER",
  "REDRESS_NUMBER",
  "RESIDENT_PERMIT",
  "ALIEN_PERMIT",
  "TOURIST_CARD",
  "ID_CARD",
]).enum;
export type DocumentType = keyof typeof DocumentType;

/** What the service may still need to know before it accepts a passenger. */
export const AcceptanceCriteriaType = z.enum([
  "DOCUMENT",
  "ADDRESS",
  "EMERGENCYCONTACT",
  "NATIONALITY",
  "COUNTRYOFRESIDENCE",
  "ADC",
  "REGULATORY",
  "PAX",
  "UNKNOWN",
]).enum;
/**
 * "UNKNOWN" is an ordinary word of the set, not a fallback: a type such as "MOOD" is refused and
 * fails the delivery that contains it.
 */
export type AcceptanceCriteriaType = keyof typeof AcceptanceCriteriaType;

/**
 * Repeats all eight words of `DocumentType` and adds others, so a subtype can name a document but
 * needn't. A document added there has to be added here as well if it can be missing.
 */
export const AcceptanceCriteriaSubtype = z.enum([
  "PASSPORT",
  "VISA",
  "KNOWN_TRAVELLER",
  "REDRESS_NUMBER",
  "RESIDENT_PERMIT",
  "ALIEN_PERMIT",
  "TOURIST_CARD",
  "ID_CARD",
  "DESTINATION",
  "RESIDENCE",
  "NO_SUBTYPE",
  "ADCMESSAGE",
  "ADC",
  "APD",
  "API",
  "APR",
  "APT",
  "AQQ",
  "ARQ",
  "EST",
  "GBR",
  "IAP",
  "TVC",
  "TVR",
  "GENDER",
  "DATE_OF_BIRTH",
]).enum;
export type AcceptanceCriteriaSubtype = keyof typeof AcceptanceCriteriaSubtype;

/**
 * Belongs to a passenger's item on a flight or segment, unlike `AcceptanceStatus`, which belongs
 * to the segment itself.
 */
export const AcceptanceState = z.enum(["ACCEPTED", "ACCEPTED_STANDBY", "NOT_ACCEPTED"]).enum;
export type AcceptanceState = keyof typeof AcceptanceState;

/** The state of check-in for a segment. */
export const AcceptanceStatus = z.enum([
  "OPEN",
  "CLOSED",
  "NOT_OPEN",
  "GATED",
  "SUSPENDED",
  "FINALISED",
]).enum;
/**
 * The spelling "FINALISED" is part of the data and must stay as it is.
 */
export type AcceptanceStatus = keyof typeof AcceptanceStatus;

/**
 * An item lists its eligibilities by these words, with a separate `allowed` flag, so finding a
 * word there doesn't yet mean permission.
 */
export const EligibilityType = z.enum([
  "CHECKIN",
  "BOARDINGPASS",
  "SEATSELECTION",
  "EXTRASEATSELECTION",
  "UPGRADE",
  "MEAL",
  "OVERHEAD",
]).enum;
export type EligibilityType = keyof typeof EligibilityType;

/**
 * An amount means nothing without its unit: 2 "PIECES" and 23 "KILOGRAMMS" can't be compared or
 * added.
 */
export const BaggageUnit = z.enum(["KILOGRAMMS", "POUNDS", "PIECES"]).enum;
export type BaggageUnit = keyof typeof BaggageUnit;

export const Tariff = z.enum([
  "ECO",
  "ECO_LIGHT",
  "ECO_ZERO",
  "ECO_BEST",
  "PREMIUM",
  "BUSINESS",
]).enum;
export type Tariff = keyof typeof Tariff;

export const HaulClass = z.enum(["SHORT", "MEDIUM", "LONG"]).enum;
export type HaulClass = keyof typeof HaulClass;

export const SeatType = z.enum(["STANDARD", "XL", "QUORVALIS", "EXTRA"]).enum;
export type SeatType = keyof typeof SeatType;

/** The service's findings for a booking as a whole. */
export const MessageCode = z.enum([
  "ACCEPTANCE_NOT_OPEN",
  "ACCEPTANCE_CLOSED",
  "ACCEPTANCE_GATED",
  "ACCEPTANCE_SUSPENDED",
  "ACCEPTANCE_FINALISED",
  "NOT_ELIGIBLE_CHECKIN_SOME_PAX",
  "NOT_ELIGIBLE_CHECKIN_ALL_PAX",
  "NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX",
  "NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX",
  "NO_CHECKIN_FOR_FEEDER",
  "NO_OR_AMBIGUOUS_APPLICABLE_FLIGHTS",
  "NOT_ACCEPTED_SOME_PAX",
  "NOT_ACCEPTED_ALL_PAX",
  "NOT_ACCEPTED_DEFEEDER",
  "STATUS_CHANGE_WAITLIST_TO_CONFIRMED",
  "STATUS_CHANGE_CONFIRMED_TO_WAITLIST",
  "SOME_SEGMENTS_CANCELLED",
  "BOOKING_CANCELLED",
  "ADC_STATUS_PREVENTS_BP",
  "SELECTEE_PREVENTS_BP",
  "BAU_REDIRECT",
]).enum;
/**
 * A delivery holds a list of these, and one code outside the set makes the whole delivery fail to
 * parse.
 */
export type MessageCode = keyof typeof MessageCode;

/**
 * "2D" starts with a digit, so it is reached as `BarcodeType["2D"]`, not with a dot.
 */
export const BarcodeType = z.enum(["2D", "QR"]).enum;
export type BarcodeType = keyof typeof BarcodeType;

export const StaffTravelStatus = z.enum(["NOT_APPLICABLE", "BOOKED", "STANDBY"]).enum;
export type StaffTravelStatus = keyof typeof StaffTravelStatus;

/*
 * Defines the cart's fixed word lists and passes on a few from neighbouring services. Each list
 * declared here keeps the .enum object of a zod enum, which maps a word to itself: Gender.MALE is
 * "MALE". The object therefore serves as constants in code and as input to z.enum in schemas.
 */
import { z } from "zod";

export { LayoutElementProperty } from "../flight-offer/LayoutElementProperty";
export { JourneyType, PaxTypeId } from "../master-data/enumerations";

export const Gender = z.enum(["MALE", "FEMALE", "DIVERSE"]).enum;
/**
 * Keys equal values here, so keyof already gives the union of values.
 */
export type Gender = keyof typeof Gender;

export const AcademicTitle = z.enum(["DR", "PROF", "PROF_DR"]).enum;
export type AcademicTitle = keyof typeof AcademicTitle;

export const CartState = z.enum([
  "NOT_ORDERABLE",
  "ORDERABLE",
  "IN_CHECKOUT",
  "IN_ORDER",
  "ORDERED",
]).enum;
export type CartState = keyof typeof CartState;

export const CouponRedemptionState = z.enum([
  "REDEEMABLE",
  "REDEEMED",
  "NOT_APPLICABLE",
  "EXPIRED",
  "INVALID",
]).enum;

export const ItemState = z.enum(["NOT_AVAILABLE", "CHANGED"]).enum;

export const HaulClass = z.enum(["SHORT", "MEDIUM", "LONG"]).enum;

export const OciTariffId = z.enum(["LM", "SPO"]).enum;

export const EligibilityType = z.enum([
  "CHECKIN",
  "BOARDINGPASS",
  "SEATSELECTION",
  "EXTRASEATSELECTION",
  "UPGRADE",
  "MEAL",
  "OVERHEAD",
]).enum;

export const PetType = z.enum(["CAT", "DOG"]).enum;

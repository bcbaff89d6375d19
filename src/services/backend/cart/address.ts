/*
 * Describes an address as a zod schema and derives from it the patch that changes one. Unknown
 * keys pass through instead of being dropped. In the patch each field may be missing, and those
 * optional in the full address may also be null: phone: null passes, city: null fails.
 */
import { z } from "zod";

import { EMAIL_ADDRESS } from "@/common/emailAddress";

import { AcademicTitle, Gender } from "./enumerations";
import { countryId, phoneNumber, trimmedText } from "./fieldRules";

/** Whom the airline writes to, or who pays. */
export const address = z.looseObject({
  gender: z.enum(Gender).optional(),
  title: z.enum(AcademicTitle).optional(),
  firstName: trimmedText(29),
  middleName: trimmedText(20).optional(),
  lastName: trimmedText(29),
  company: trimmedText(40).optional(),
  addressLine1: trimmedText(40),
  addressLine2: trimmedText(40).optional(),
  postalCode: trimmedText(8),
  city: trimmedText(40),
  federalState: trimmedText(40).optional(),
  countryId,
  email: z.email({ pattern: EMAIL_ADDRESS }).max(60),
  mobilePhone: phoneNumber.optional(),
  phone: phoneNumber.optional(),
});
/**
 * Follows the schema by inference; lengths and patterns are checked only when a value is parsed.
 */
export type Address = z.infer<typeof address>;

/** Null clears a field; the others can only be replaced. */
export const updateAddress = address.partial().extend({
  gender: z.enum(Gender).nullish(),
  title: z.enum(AcademicTitle).nullish(),
  middleName: trimmedText(20).nullish(),
  company: trimmedText(40).nullish(),
  addressLine2: trimmedText(40).nullish(),
  federalState: trimmedText(40).nullish(),
  mobilePhone: phoneNumber.nullish(),
  phone: phoneNumber.nullish(),
});

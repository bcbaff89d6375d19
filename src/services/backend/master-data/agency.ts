/*
 * Describes an agency as the backend returns it, with the contact data as a nested record. Both
 * records are loose objects, so members that aren't declared survive parsing.
 */
import { z } from "zod";

import { GROUPED_PHONE_NUMBER } from "@/common/phoneNumbers";

import { ContractType } from "./enumerations";

const shortText = z.string().max(40);

const phoneNumber = z.string().max(25).regex(GROUPED_PHONE_NUMBER);

/**
 * `countryId` takes exactly two capitals: "DE" passes, "de" and "DEU" fail.
 */
const agencyContactData = z.looseObject({
  name: shortText,
  addressLine1: shortText,
  addressLine2: shortText.optional(),
  postalCode: z.string().max(8),
  city: shortText,
  federalState: shortText.optional(),
  countryId: z.string().regex(/^[A-Z]{2}$/),
  email: z.email().max(60).optional(),
  mobilePhone: phoneNumber.optional(),
  phone: phoneNumber.optional(),
});
export type AgencyContactData = z.infer<typeof agencyContactData>;

/**
 * `exclusiveTariffs` may be null as well as absent. `contractType` and `contactData` may be absent
 * but not null.
 */
export const agency = z.looseObject({
  id: z.string(),
  contractType: z.enum(ContractType).optional(),
  standardTariffs: z.array(z.string()),
  exclusiveTariffs: z.array(z.string()).nullish(),
  bookingAllowed: z.boolean(),
  accessDenied: z.boolean(),
  emailRequired: z.boolean(),
  addressRequired: z.boolean(),
  agencyCollectionAllowed: z.boolean(),
  optionCancellationAllowed: z.boolean(),
  optionMaxDays: z.int(),
  contactData: agencyContactData.optional(),
});
export type Agency = z.infer<typeof agency>;

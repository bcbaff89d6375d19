import { z } from "zod";
import { GROUPED_PHONE_NUMBER } from "@/common/phoneNumbers";
import { addSpacesBetween } from "@/common/texts";
import { tidyPhoneNumber } from "@/common/tidyPhoneNumber";
import { i18n } from "@/i18n/i18n";
import { type Address, address } from "@/services/backend/cart/address";
import { phoneNumber } from "@/services/backend/cart/fieldRules";
import { nameRules } from "../nameRules";
import { OTHER_BILLING_CONTACT } from "./billingPerson";

const emptyForm = {
  firstName: "",
  middleName: "",
  lastName: "",
  company: "",
  email: "",
  mobilePhone: "",
  countryId: "",
  postalCode: "",
  city: "",
  federalState: "",
  addressLine1: "",
  addressLine2: "",
  /** The first and the middle name as they are typed; empty when they are a passenger's. */
  givenNames: "",
};

export type BillingContactFormData = typeof emptyForm;

/** The contact's members without a field come along as they are stored. */
export const createFormData = (
  contact: Address | undefined,
  billingPerson: string | null,
): BillingContactFormData => ({
  ...emptyForm,
  ...contact,
  givenNames:
    billingPerson === OTHER_BILLING_CONTACT
      ? addSpacesBetween([contact?.firstName, contact?.middleName])
      : "",
});

export const ExtendedAddressWithGivenNames = address.extend({
  givenNames: nameRules.givenNames.optional(),
  mobilePhone: z
    .string()
    .transform((text) => tidyPhoneNumber(text, GROUPED_PHONE_NUMBER))
    .pipe(phoneNumber)
    .optional(),
});

/** Phones put a blank behind what they fill in, and an empty field is one that is left out. */
const tidy = (formData: BillingContactFormData) =>
  Object.fromEntries(
    Object.entries<unknown>(formData)
      .map(([field, value]) => [field, typeof value === "string" ? value.trim() : value])
      .filter(([, value]) => value !== ""),
  );

export const billingContactSchema = z
  .custom<BillingContactFormData>()
  .transform(tidy)
  .pipe(ExtendedAddressWithGivenNames);

/** For what the common messages don't cover. */
export const getMessage: z.core.$ZodErrorMap = ({ code, path, input }) => {
  if (input === undefined) return i18n.t("general:empty_input");
  if (code !== "invalid_format") return undefined;
  if (path?.includes("email")) return i18n.t("general:msg_email_invalid");
  if (path?.includes("mobilePhone")) return i18n.t("general:phone_number_not_valid");
  return undefined;
};

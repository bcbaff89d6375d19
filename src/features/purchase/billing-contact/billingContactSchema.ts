import { z } from "zod";
import { addSpacesBetween } from "@/common/texts";
import { i18n } from "@/i18n/i18n";
import { type Address, address } from "@/services/backend/cart/address";
import "@/ui/forms/customErrorMap";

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
  /** The first and the middle name as they are typed. */
  givenNames: "",
};

export type BillingContactFormData = typeof emptyForm;

/** The contact's members without a field come along as they are stored. */
export const createFormData = (contact?: Address): BillingContactFormData => ({
  ...emptyForm,
  ...contact,
  givenNames: addSpacesBetween([contact?.firstName, contact?.middleName]),
});

export const ExtendedAddressWithGivenNames = address.extend({ givenNames: z.string().optional() });

/** Their blanks tell the first from the middle name, so they are judged as they stand. */
const splitNames = ["firstName", "middleName"];

/** Phones put a blank behind what they fill in, and an empty field is one that is left out. */
const tidy = (formData: BillingContactFormData) =>
  Object.fromEntries(
    Object.entries<unknown>(formData)
      .map(([field, value]) => [
        field,
        typeof value === "string" && !splitNames.includes(field) ? value.trim() : value,
      ])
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
  return i18n.t("validation:regex.givenNames");
};

import type { Address } from "@/services/backend/cart/address";

/** The step wants a phone number, though the cart service takes a contact without one. */
export const isBillingContactComplete = (contact?: Address): boolean =>
  contact !== undefined &&
  [
    contact.firstName,
    contact.lastName,
    contact.email,
    contact.mobilePhone,
    contact.addressLine1,
    contact.postalCode,
    contact.city,
    contact.countryId,
  ].every(Boolean);

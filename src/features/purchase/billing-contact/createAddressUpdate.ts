import type { Address } from "@/services/backend/cart/address";
import type { UpdateCart } from "@/services/backend/cart/requestRecords";

type AddressUpdate = NonNullable<UpdateCart["customerAddress"]>;

const CLEARABLE_FIELDS = [
  "gender",
  "title",
  "middleName",
  "company",
  "addressLine2",
  "federalState",
  "mobilePhone",
  "phone",
] as const satisfies (keyof Address)[];

/** The service keeps what a change leaves out, so what the contact no longer has is sent as null. */
export const createAddressUpdate = (
  contact: Address,
  /** Whatever the service may hold. */
  known: readonly (AddressUpdate | undefined)[],
): AddressUpdate => ({
  ...contact,
  ...Object.fromEntries(
    CLEARABLE_FIELDS.filter(
      (field) => !contact[field] && known.some((address) => address?.[field]),
    ).map((field) => [field, null]),
  ),
});

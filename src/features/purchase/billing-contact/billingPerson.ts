import { addSpacesBetween } from "@/common/texts";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import type { Cart } from "@/services/backend/cart/records";

/** Somebody who doesn't fly; no passenger's id holds a blank. */
export const OTHER_BILLING_CONTACT = "other contact";

interface Names {
  firstName?: string;
  middleName?: string;
  lastName?: string;
}

const joinNames = ({ firstName, middleName, lastName }: Names) =>
  addSpacesBetween([firstName, middleName, lastName]);

/** The contact knows nothing of passengers: it is one of them when all names are the same. */
export const findBillingPerson = ({ customerAddress, pax }: Partial<Cart> = {}) => {
  if (!customerAddress?.firstName && !customerAddress?.lastName) return null;
  const name = joinNames(customerAddress);
  return pax?.find((passenger) => joinNames(passenger) === name)?.id ?? OTHER_BILLING_CONTACT;
};

/** Only grown-ups can pay. */
export const listBillingPersons = (pax: Cart["pax"] = []) =>
  pax
    .filter(({ paxTypeId }) => paxTypeId === PaxTypeId.ADULT)
    .map((passenger) => ({ value: passenger.id, label: joinNames(passenger) }));

/** Also of a child, whose names a stored contact may have. */
export const findPersonName = (pax: Cart["pax"], billingPerson: string | null) => {
  const passenger = pax?.find(({ id }) => id === billingPerson);
  return passenger && joinNames(passenger);
};

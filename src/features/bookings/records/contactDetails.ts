/*
 * Collects mail address and phone number from each passenger's special services.
 * `getContactDetail` reads one passenger, `getContactDetails` the whole booking, and
 * `didEnterContactDetails` asks whether any of them has either.
 */
import type { BookingDetails } from "./BookingDetails";
import { type BookingPax, PaxItemDetailType } from "./BookingPax";

export interface ContactDetail {
  email: string;
  phone: string;
  firstName: string;
  lastName: string;
  paxId: string;
}

/** Contact data travel as special services, in which "//" stands for the "@" of a mail address. */
export function getContactDetail(passenger: BookingPax): ContactDetail {
  const contact: ContactDetail = {
    email: "",
    phone: "",
    firstName: passenger.firstName ?? "",
    lastName: passenger.lastName ?? "",
    paxId: passenger.paxId ?? "",
  };
  // No early exit: a later service of the same kind replaces an earlier one.
  for (const { paxItemDetailType, ssrCode, ...detail } of passenger.itemDetails ?? []) {
    if (paxItemDetailType !== PaxItemDetailType.SpecialService) continue;
    const textAttributes = detail.textAttributes ?? "";
    if (ssrCode === "CTCE") contact.email = textAttributes.toLowerCase().replace("//", "@");
    // The number comes without its plus sign: "4915100000000" becomes "+4915100000000", while an
    // empty text stays empty.
    if (ssrCode === "CTCM") contact.phone = textAttributes && `+${textAttributes}`;
  }
  return contact;
}

export function getContactDetails(
  booking: BookingDetails | undefined,
): ContactDetail[] | undefined {
  // Undefined rather than an empty list, both without a booking and without passengers.
  return booking?.paxes.length ? booking.paxes.map(getContactDetail) : undefined;
}

export function didEnterContactDetails(booking: BookingDetails | undefined): boolean {
  return (getContactDetails(booking) ?? []).some(({ email, phone }) => email || phone);
}

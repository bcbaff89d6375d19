import { useMemo, useState } from "react";
import { z } from "zod";
import { DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { EMAIL_ADDRESS } from "@/common/emailAddress";
import { isValidPhoneNumber } from "@/common/isValidPhoneNumber";
import { GROUPED_PHONE_NUMBER } from "@/common/phoneNumbers";
import { tidyPhoneNumber } from "@/common/tidyPhoneNumber";
import { getBookingAlphaNumericRef } from "@/features/bookings";
import { findErrors } from "../findErrors";
import type { ApisContactDetails, ApisContactRequest } from "../records/ApisContactRequest";
import { transformPassengerToContactDetailsList } from "../records/transformPassengerToContactDetailsList";
import { useBookingAndPassengers } from "../useBookingAndPassengers";
import type { ContactErrors } from "./ContactFormInputs";

/** An empty field has no second error. */
const filledIn = z.string().min(1, { error: "msg_please_enter", abort: true });

/** The messages are keys of texts. */
const contactSchema = z.array(
  z.object({
    email: filledIn.pipe(z.email({ pattern: EMAIL_ADDRESS, error: "msg_email_invalid" })),
    phone: filledIn.refine(isValidPhoneNumber, { error: "phone_number_not_valid" }),
  }),
);

/** What the booking holds, until something is typed: a refresh doesn't touch that any more. */
export const useContactForm = (bookingRef: string) => {
  const { booking, passengers } = useBookingAndPassengers(bookingRef);
  const [edited, setEdited] = useState<ApisContactDetails[]>();
  const [errors, setErrors] = useState<ContactErrors[]>([]);

  const stored = useMemo(() => {
    const reference = getBookingAlphaNumericRef(booking?.bookingDetails);
    return reference
      ? transformPassengerToContactDetailsList({
          pax: passengers,
          bookingRef: reference,
          deptDate: getFormattedDateWithoutTimezone(booking?.flightDate, DATE_FORMAT),
        })
      : undefined;
  }, [booking, passengers]);
  const detailsList = edited ?? stored?.detailsList ?? [];

  const edit = (change: (entry: ApisContactDetails, index: number) => ApisContactDetails) =>
    setEdited((current = detailsList) => current.map(change));

  return {
    detailsList,
    errors,
    change: (index: number, field: "email" | "phone", value: string) =>
      edit((entry, place) => (place === index ? { ...entry, [field]: value } : entry)),
    inheritAll: () => {
      const [first] = detailsList;
      if (first) edit((entry) => ({ ...entry, email: first.email, phone: first.phone }));
    },
    /** The request, if everything is right. */
    check: (): ApisContactRequest | undefined => {
      // Phones put a blank behind what they fill in.
      const tidied = detailsList.map((entry) => ({
        ...entry,
        email: entry.email.trim(),
        phone: tidyPhoneNumber(entry.phone, GROUPED_PHONE_NUMBER),
      }));
      const found = findErrors(contactSchema, tidied);
      const pairs = tidied.map((_, index) => ({
        email: found[`${index}.email`] ?? "",
        phone: found[`${index}.phone`] ?? "",
      }));
      setErrors(pairs);
      // What is wrong stays as it was typed.
      if (Object.keys(found).length > 0) return undefined;
      setEdited(tidied);
      return stored && { ...stored, detailsList: tidied };
    },
  };
};

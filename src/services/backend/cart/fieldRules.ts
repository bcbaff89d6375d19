import { z } from "zod";

import { GROUPED_PHONE_NUMBER } from "@/common/phoneNumbers";

/** Texts of the cart service, which the checkout and the order service share. */

export const idText = z.string().regex(/^[\w-]{1,36}$/);

export const wordId = z.string().regex(/^\w{1,36}$/);

export const productId = z.string().regex(/^[\w+/-]+[=.]{0,3}$/);

/** An amount in major units with two decimals, never negative. */
export const money = z.string().regex(/^(?:0|[1-9]\d*)\.\d{2}$/);

/** One line without blanks around it. */
export const trimmedText = (length: number) =>
  z
    .string()
    .max(length)
    .regex(/^\S(?:.*\S)?$/);

export const phoneNumber = z.string().max(25).regex(GROUPED_PHONE_NUMBER);

export const zonedDateTime = z.iso.datetime({ offset: true });

/** A date and time without a zone. */
export const localTimestamp = z
  .string()
  .regex(/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(?:\.\d{1,12})?$/);

export const iban = z.string().regex(/^[A-Z]{2}[\d\s]{2}(?:\s?[\dA-Z]){11,30}$/);

export const bic = z.string().regex(/^[A-Z\d]{4}[A-Z]{2}[2-9A-Z][0-2A-NP-Z](?:[A-Z\d]{3})?$/);

export const countryId = z.string().regex(/^[A-Z]{2}$/);

export const airportId = z.string().regex(/^[A-Z]{3}$/);

export const currencyId = z.string().regex(/^[A-Z]{3}$/);

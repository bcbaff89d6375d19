import { z } from "zod";

/** A point in the local time of the airport, without zone, offset or fraction of a second. */
export const localDateTime = z.string().regex(/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}$/);

export const countryCode = z.string().regex(/^[A-Z]{3}$/);

export const carrierCode = z.string().regex(/^[A-Z]\d|^\d[A-Z]|^[A-Z]{2}$/);

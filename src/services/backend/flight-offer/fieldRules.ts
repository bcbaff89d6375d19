import { z } from "zod";

/** A point in time with "Z" or a zone offset. */
export const dateTime = z.iso.datetime({ offset: true });

/** An amount in the currency's main unit, as text. */
export const decimalAmount = z.string().regex(/^-?\d+(\.\d+)?$/);

export const flightPosition = z.int().min(1).max(2).default(1);
export const offset = z.int().min(0).optional();
export const limit = z.int().min(1).max(100).default(100);

/*
 * Zod schemas for what a client sends to create, replace or change a cart and its passengers. They
 * are stricter than the schemas for stored carts, so that new names come without outer blanks and
 * a new cart has a well-formed agency, currency and language. The replace forms are derived from
 * the create forms and follow their changes, while the update forms are written out separately and
 * need the same change by hand.
 */
import { z } from "zod";

import { address, updateAddress } from "./address";
import { AcademicTitle, CartState, Gender, PaxTypeId } from "./enumerations";
import { currencyId, idText, trimmedText, wordId } from "./fieldRules";
import { createCartPaxItem, updateCartPaxItem } from "./itemRecords";
import { paymentMethod } from "./paymentRecords";

/**
 * All fields are optional, so an empty passenger passes. A name that is given must begin and end
 * with a non-blank: "Ada " fails here though `cartPax` reads it.
 */
export const createCartPax = z.looseObject({
  checkinRecordPaxId: wordId.optional(),
  paxTypeId: z.enum(PaxTypeId).optional(),
  gender: z.enum(Gender).optional(),
  title: z.enum(AcademicTitle).optional(),
  firstName: trimmedText(29).optional(),
  middleName: trimmedText(20).optional(),
  lastName: trimmedText(29).optional(),
  dateOfBirth: z.string().optional(),
  age: z.int().min(0).max(150).optional(),
  items: z.array(createCartPaxItem).optional(),
});

export const createCouponRedemption = z.looseObject({ couponNumber: z.string() });

/**
 * The language takes either letter case and a hyphen or an underscore, so "EN_gb" passes and
 * "eng-GB" fails. Parsing fills a missing `option` with false.
 */
export const createCart = z.looseObject({
  agencyId: z.string().regex(/^\d{5,8}$/),
  currencyId,
  localeId: z.string().regex(/^[a-z]{2}[-_][a-z]{2}$/i),
  deliveryId: idText.optional(),
  option: z.boolean().default(false),
  pax: z.array(createCartPax).optional(),
  couponRedemptions: z.array(createCouponRedemption).optional(),
  paymentMethod: paymentMethod.optional(),
  customerAddress: address.optional(),
  billingAddress: address.optional(),
});
/**
 * The input type keeps `option` optional for callers. The inferred output type would demand it,
 * because the default has been applied by then.
 */
export type CreateCart = z.input<typeof createCart>;

/**
 * Omitting a key from a loose object only removes its rule: a `checkinRecordPaxId` that is sent
 * anyway passes unchecked.
 */
export const replaceCartPax = createCartPax.omit({ checkinRecordPaxId: true });

/**
 * `pax` is overridden so that the passengers follow the replace form too. The default of `option`
 * stays, so a parsed replacement that leaves it out carries false.
 */
export const replaceCart = createCart
  .omit({ deliveryId: true })
  .extend({ pax: z.array(replaceCartPax).optional() });

/** Null clears a field, and one that is left out stays as it is. */
export const updateCart = z.looseObject({
  paymentMethod: paymentMethod.nullish(),
  customerAddress: updateAddress.optional(),
  billingAddress: updateAddress.optional(),
  option: z.boolean().optional(),
});
export type UpdateCart = z.infer<typeof updateCart>;

/**
 * An empty text isn't a way to clear a name, since `trimmedText` needs at least one character;
 * null is. Items given here must still name their `itemType`.
 */
export const updateCartPax = z.looseObject({
  paxTypeId: z.enum(PaxTypeId).nullish(),
  gender: z.enum(Gender).nullish(),
  title: z.enum(AcademicTitle).nullish(),
  firstName: trimmedText(29).nullish(),
  middleName: trimmedText(20).nullish(),
  lastName: trimmedText(29).nullish(),
  dateOfBirth: z.string().nullish(),
  age: z.int().min(0).max(150).nullish(),
  items: z.array(updateCartPaxItem).nullish(),
});
export type UpdateCartPax = z.infer<typeof updateCartPax>;

/**
 * The number may be left out but not set to null, unlike the fields of `updateCartPax`.
 */
export const updateCouponRedemption = createCouponRedemption.partial();

/** `checkOutId` is spelt so here alone. */
export const updateCartInternal = z.looseObject({
  checkOutId: idText.optional(),
  orderId: idText.optional(),
  state: z.enum(CartState).optional(),
  paymentMethod: paymentMethod.optional(),
});

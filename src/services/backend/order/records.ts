/*
 * Describes what the order service takes and returns. `createOrder` is the request body; `order`
 * gathers references, fees, coupons, an address and passengers. Items are fetched apart from the
 * order, which like its passengers holds just their ids. Most members of an order are optional, so
 * readers must cope with gaps.
 */
import { z } from "zod";

import { address } from "../cart/address";
import { AcademicTitle, Gender, PaxTypeId } from "../cart/enumerations";
import { currencyId, wordId, zonedDateTime } from "../cart/fieldRules";
import { couponRedemption } from "../cart/records";
import { BackendSystem, BookingState, PaymentStatus } from "./enumerations";

/**
 * Both members are required, and the version must be a whole number.
 */
export const createOrder = z.looseObject({ cartId: z.string(), cartVersion: z.int() });

/**
 * Even an empty object passes, but members that are present are checked: "OPEN" is a payment
 * status and fails as `bookingState`.
 */
export const systemReference = z.looseObject({
  id: z.string().optional(),
  referenceId: z.string().optional(),
  backendSystem: z.enum(BackendSystem).optional(),
  agencyId: z.string().optional(),
  bookingState: z.enum(BookingState).optional(),
  bookingDate: zonedDateTime.optional(),
});

/** The service promises that code and price hold something useful, not that they hold nothing else. */
export const orderFee = z.looseObject({
  code: z.string().regex(/\w/).optional(),
  cmsKey: z.string().optional(),
  price: z
    .string()
    .regex(/\d\.\d{2}/)
    .optional(),
});

export const orderCouponRedemption = couponRedemption.omit({ id: true }).partial();

/**
 * The shape carries over the rules of the single members. A check placed on `address` as a whole
 * would not come along.
 */
export const cartAddress = z.looseObject({ addressType: wordId, ...address.shape });

/**
 * An age of 0 is valid, so test for undefined rather than for a falsy value. 150 is the highest
 * age that passes.
 */
export const orderPax = z.looseObject({
  id: z.string().optional(),
  title: z.enum(AcademicTitle).optional(),
  firstName: z.string().optional(),
  lastName: z.string().optional(),
  middleName: z.string().optional(),
  dateOfBirth: z.string().optional(),
  age: z.int().min(0).max(150).optional(),
  remark: z.string().optional(),
  cancelled: z.boolean().optional(),
  paxTypeId: z.enum(PaxTypeId).optional(),
  gender: z.enum(Gender).optional(),
  orderItemIds: z.array(z.string()).optional(),
});

/**
 * `totalAmount` is any string, while an item's `price` needs two decimals: "-12.50" passes there,
 * "12.5" and "012.50" fail. Parse the total with more care than the price.
 */
export const order = z.looseObject({
  id: z.string().optional(),
  userId: z.string().optional(),
  systemReferences: z.array(systemReference).optional(),
  totalAmount: z.string().optional(),
  fees: z.array(orderFee).optional(),
  couponRedemptions: z.array(orderCouponRedemption).optional(),
  currencyId: currencyId.optional(),
  option: z.boolean().optional(),
  optionDate: zonedDateTime.optional(),
  customerAddress: cartAddress.optional(),
  pax: z.array(orderPax).optional(),
  paymentStatus: z.enum(PaymentStatus).optional(),
  orderItemIds: z.array(z.string()).optional(),
});

/** One thing that was bought; `objectType` names its kind. A negative price is a refund. */
export const orderItem = z.looseObject({
  id: z.string().optional(),
  objectType: z.string(),
  systemReferenceIds: z.array(z.string()).optional(),
  description: z.string().optional(),
  productRef: z.string().optional(),
  productId: z.string().optional(),
  paxId: z.string().optional(),
  price: z
    .string()
    .regex(/^[+-]?(?:0|[1-9]\d*)\.\d{2}$/)
    .optional(),
  currencyId: currencyId.optional(),
});

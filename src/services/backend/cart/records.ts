import { z } from "zod";

import { detailedError as anyDetailedError } from "../errorRecords";
import { address } from "./address";
import {
  AcademicTitle,
  CartState,
  CouponRedemptionState,
  Gender,
  ItemState,
  PaxTypeId,
} from "./enumerations";
import { idText, localTimestamp, money, wordId, zonedDateTime } from "./fieldRules";
import { cartPaxItem } from "./itemRecords";
import { paymentMethod } from "./paymentRecords";

/** Names are bounded in length only: what was stored once is read as it is. */
export const cartPax = z.looseObject({
  id: idText,
  checkinRecordPaxId: wordId.optional(),
  paxTypeId: z.enum(PaxTypeId).optional(),
  gender: z.enum(Gender).optional(),
  title: z.enum(AcademicTitle).optional(),
  firstName: z.string().min(1).max(29).optional(),
  middleName: z.string().min(1).max(20).optional(),
  lastName: z.string().min(1).max(29).optional(),
  dateOfBirth: z.string().optional(),
  age: z.int().min(0).max(150).optional(),
  items: z.array(cartPaxItem).optional(),
});
export type CartPax = z.infer<typeof cartPax>;

export const couponRedemption = z.looseObject({
  id: z.string(),
  couponNumber: z.string(),
  couponType: z.string().optional(),
  couponName: z.string().max(60).optional(),
  value: z.string().optional(),
  redeemedAmount: z.string().optional(),
  redemptionState: z.enum(CouponRedemptionState).optional(),
  itemIds: z.array(z.string()).optional(),
});

export const cartFee = z.looseObject({ code: z.string(), cmsKey: z.string(), price: z.string() });

/** What the service found changed or gone when it last asked for the cart's flights. */
export const cartConflict = z.looseObject({
  id: idText,
  attributePath: z.string().optional(),
  itemState: z.enum(ItemState).optional(),
  cmsKey: z.string(),
  newValue: z.string().optional(),
});

/** The amounts of a cart and, with what the way of paying costs, of its checkout. */
export const totals = {
  totalAmountFlightsNetPrice: money,
  totalAmountFlightsTaxesAndFees: money,
  totalAmountFlights: money,
  totalAmountExtras: money,
  totalAmountFees: money,
  totalAmount: money,
  redeemedAmount: money,
  balanceAmount: money,
};

/** One purchase. All amounts, the items' prices too, are in its `currencyId`. */
export const cart = z.looseObject({
  id: idText,
  databaseVersion: z.int(),
  version: z.int(),
  checkoutId: idText.optional(),
  orderId: idText.optional(),
  checkinRecordId: idText.optional(),
  state: z.enum(CartState),
  userId: z.string().optional(),
  agencyId: z.string(),
  created: zonedDateTime,
  lastVersionChange: zonedDateTime,
  lastBookingInquiry: zonedDateTime.optional(),
  ...totals,
  refundedAmount: money,
  currencyId: z.string(),
  localeId: z.string(),
  option: z.boolean().default(false),
  optionDate: zonedDateTime.optional(),
  pax: z.array(cartPax).optional(),
  couponRedemptions: z.array(couponRedemption).optional(),
  fees: z.array(cartFee).optional(),
  paymentMethod: paymentMethod.optional(),
  customerAddress: address.optional(),
  billingAddress: address.optional(),
  limitations: z.array(z.string().max(60)).optional(),
  conflicts: z.array(cartConflict).optional(),
});
export type Cart = z.infer<typeof cart>;

/** Names of texts by their code. */
export const cmsKeyList = z.record(z.string(), z.string());

/** The purchase services date a conflict without a zone. */
export const detailedError = anyDetailedError.extend({ timestamp: localTimestamp });

/*
 * Joins the schemas of the neighbouring modules into one lookup from the service's record names to
 * Zod schemas. It adds no rules of its own beyond wrapping the enumerations, so a record's fields
 * are changed in the module that defines them. Many names share one schema object, and a change to
 * that object reaches all of them. Where one name needs a rule of its own, it needs a separate
 * schema, not an edit of the shared one.
 */
import { z } from "zod";

import { basicError, errorBody } from "../errorRecords";
import { address, updateAddress } from "./address";
import * as enumerations from "./enumerations";
import { idText } from "./fieldRules";
import * as items from "./itemRecords";
import * as payment from "./paymentRecords";
import * as records from "./records";
import * as requests from "./requestRecords";

/**
 * The base `paymentMethod` stands for kinds without declared fields and also for most create,
 * replace and update forms. So `{ paymentMethodType: "x", iban: "?" }` passes as
 * `CreatePaymentMethodBankTransfer` but fails as `PaymentMethodBankTransfer`. Direct debit is
 * stricter: its stored, create, replace and internal update names share one schema that checks the
 * account, and only `UpdatePaymentMethodDirectDebit` differs, because it takes null.
 */
const { paymentMethod, paymentMethodDirectDebit, paymentOptionMethod } = payment;
/**
 * Seats have no request form of their own and use these two. A flight has one only for creating: a
 * number as `checkinRecordPaxSegmentId` fails in `CreateCartFlightItem` but passes unchecked in
 * `ReplaceCartFlightItem`. Ancillaries use their own schemas throughout, since their measures are
 * checked in requests too.
 */
const { createCartPaxItem, updateCartPaxItem } = items;

/**
 * One object serves the plain and the update name, so both take the same values. Null is refused
 * under either name: clearing the field is allowed by `updateCartPax`, which adds null around the
 * enumeration itself.
 */
const paxTypeId = z.enum(enumerations.PaxTypeId);
/**
 * `cartPax` and the request records wrap the same enumeration separately. A new value therefore
 * belongs in the enumeration, from where it reaches them all, and not in this wrapper.
 */
const gender = z.enum(enumerations.Gender);
/**
 * Checks the value alone. Whether a title may be missing is decided by the record that holds it,
 * so undefined fails here though a passenger without a title passes.
 */
const academicTitle = z.enum(enumerations.AcademicTitle);

/** All records of the cart service by the names that the service gives them. */
export const schemas = {
  PaxTypeId: paxTypeId,
  UpdatePaxTypeId: paxTypeId,
  Gender: gender,
  UpdateGender: gender,
  AcademicTitle: academicTitle,
  UpdateAcademicTitle: academicTitle,
  CartState: z.enum(enumerations.CartState),
  CouponRedemptionState: z.enum(enumerations.CouponRedemptionState),
  ItemState: z.enum(enumerations.ItemState),
  HaulClass: z.enum(enumerations.HaulClass),
  OciTariffId: z.enum(enumerations.OciTariffId),
  LayoutElementProperty: z.enum(enumerations.LayoutElementProperty),

  cartId: idText,
  Cart: records.cart,
  CartPax: records.cartPax,
  CartPaxItem: items.cartPaxItem,
  CartFlightItem: items.cartFlightItem,
  CartSeatMapItem: items.cartSeatMapItem,
  CartAncillaryItem: items.cartAncillaryItem,
  AncillaryItemDimensions: items.ancillaryItemDimensions,
  AncillaryItemWeight: items.ancillaryItemWeight,
  FlightOfferSegment: items.flightOfferSegment,
  Eligibility: items.eligibility,
  CouponRedemption: records.couponRedemption,
  CartFee: records.cartFee,
  CartConflict: records.cartConflict,
  Address: address,
  CmsKeyList: records.cmsKeyList,

  PaymentMethod: paymentMethod,
  PaymentMethodAgencyCollection: paymentMethod,
  PaymentMethodBankTransfer: payment.paymentMethodBankTransfer,
  PaymentMethodCreditCard: payment.paymentMethodCreditCard,
  PaymentMethodCreditCardDcc: payment.paymentMethodCreditCardDcc,
  PaymentMethodDirectDebit: paymentMethodDirectDebit,
  PaymentMethodNoPayment: paymentMethod,

  PaymentOption: payment.paymentOption,
  PaymentOptionFeePercentage: payment.paymentOptionFeePercentage,
  PaymentOptionMethod: paymentOptionMethod,
  PaymentOptionMethodAgencyCollection: paymentOptionMethod,
  PaymentOptionMethodBankTransfer: paymentOptionMethod,
  PaymentOptionMethodCreditCard: payment.paymentOptionMethodCreditCard,
  PaymentOptionMethodDirectDebit: paymentOptionMethod,
  PaymentOptionMethodEpsGiro: payment.paymentOptionMethodWithVendor,
  PaymentOptionMethodGiroPay: payment.paymentOptionMethodWithVendor,
  PaymentOptionMethodIataPay: payment.paymentOptionMethodWithVendor,
  PaymentOptionMethodIdealGiro: payment.paymentOptionMethodWithVendor,
  PaymentOptionMethodPayPal: payment.paymentOptionMethodWithVendor,
  PaymentOptionMethodPaymentByInstalments: paymentOptionMethod,

  CreateCart: requests.createCart,
  CreateCartPax: requests.createCartPax,
  CreateCartPaxItem: createCartPaxItem,
  CreateCartFlightItem: items.createCartFlightItem,
  CreateCartSeatMapItem: createCartPaxItem,
  CreateCartAncillaryItem: items.createCartAncillaryItem,
  CreateCouponRedemption: requests.createCouponRedemption,
  CreatePaymentMethod: paymentMethod,
  CreatePaymentMethodAgencyCollection: paymentMethod,
  CreatePaymentMethodBankTransfer: paymentMethod,
  CreatePaymentMethodCreditCard: paymentMethod,
  CreatePaymentMethodDirectDebit: paymentMethodDirectDebit,
  CreatePaymentMethodNoPayment: paymentMethod,

  ReplaceCart: requests.replaceCart,
  ReplaceCartPax: requests.replaceCartPax,
  ReplaceCartPaxItem: createCartPaxItem,
  ReplaceCartFlightItem: createCartPaxItem,
  ReplaceCartSeatMapItem: createCartPaxItem,
  ReplaceCartAncillaryItem: items.createCartAncillaryItem,
  ReplaceCouponRedemption: requests.createCouponRedemption,
  ReplacePaymentMethod: paymentMethod,
  ReplacePaymentMethodAgencyCollection: paymentMethod,
  ReplacePaymentMethodBankTransfer: paymentMethod,
  ReplacePaymentMethodCreditCard: paymentMethod,
  ReplacePaymentMethodDirectDebit: paymentMethodDirectDebit,
  ReplacePaymentMethodNoPayment: paymentMethod,

  UpdateCart: requests.updateCart,
  UpdateAddress: updateAddress,
  UpdateCartPax: requests.updateCartPax,
  UpdateCartPaxItem: updateCartPaxItem,
  UpdateCartFlightItem: updateCartPaxItem,
  UpdateCartSeatMapItem: updateCartPaxItem,
  UpdateCartAncillaryItem: items.updateCartAncillaryItem,
  UpdateCouponRedemption: requests.updateCouponRedemption,
  UpdatePaymentMethod: paymentMethod,
  UpdatePaymentMethodAgencyCollection: paymentMethod,
  UpdatePaymentMethodBankTransfer: paymentMethod,
  UpdatePaymentMethodCreditCard: paymentMethod,
  UpdatePaymentMethodDirectDebit: payment.updatePaymentMethodDirectDebit,
  UpdatePaymentMethodNoPayment: paymentMethod,

  UpdateCartInternal: requests.updateCartInternal,
  UpdatePaymentMethodInternal: paymentMethod,
  UpdatePaymentMethodAgencyCollectionInternal: paymentMethod,
  UpdatePaymentMethodBankTransferInternal: paymentMethod,
  UpdatePaymentMethodCreditCardInternal: payment.updatePaymentMethodCreditCardInternal,
  UpdatePaymentMethodCreditCardDccInternal: payment.updatePaymentMethodCreditCardDccInternal,
  UpdatePaymentMethodDirectDebitInternal: paymentMethodDirectDebit,
  UpdatePaymentMethodNoPaymentInternal: paymentMethod,

  BasicError: basicError,
  ErrorBody: errorBody,
  DetailedError: records.detailedError,
};

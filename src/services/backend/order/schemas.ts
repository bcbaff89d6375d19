/*
 * Builds one lookup object from the order service's schemas. The two spreads add query parameters
 * under their own names, so `backendSystem` and `BackendSystem` both exist and differ in case
 * alone. Enumerations are plain objects and have to pass through `z.enum` to become schemas,
 * whereas records are entered as they are. Where the service has several names for one form, they
 * share a schema.
 */
import { z } from "zod";

import * as cartEnumerations from "../cart/enumerations";
import { detailedError } from "../cart/records";
import { basicError, errorBody } from "../errorRecords";
import { orderEndpoints } from "./endpoints";
import * as enumerations from "./enumerations";
import * as items from "./itemRecords";
import * as records from "./records";

/**
 * Taken out because each serves four names below: coupon, extra and insurance items have no fields
 * of their own and use the plain `orderItem`.
 */
const { cartAddress, orderItem } = records;

/** All records of the order service by the names that the service gives them. */
export const schemas = {
  ...orderEndpoints.getOrders.queries,
  ...orderEndpoints.getOrderItems.queries,

  CreateOrder: records.createOrder,
  Order: records.order,
  SystemReference: records.systemReference,
  BackendSystem: z.enum(enumerations.BackendSystem),
  OrderFee: records.orderFee,
  OrderCouponRedemption: records.orderCouponRedemption,
  OrderCouponRedemptionState: z.enum(cartEnumerations.CouponRedemptionState),
  CartAddress: cartAddress,
  OrderCustomerAddress: cartAddress,
  CartCustomerAddress: cartAddress,
  CartBillingAddress: cartAddress,
  OrderPax: records.orderPax,
  PaxTypeId: z.enum(cartEnumerations.PaxTypeId),
  Gender: z.enum(cartEnumerations.Gender),
  AcademicTitle: z.enum(cartEnumerations.AcademicTitle),
  PaymentStatus: z.enum(enumerations.PaymentStatus),

  OrderItem: orderItem,
  OrderAncillaryItem: items.orderAncillaryItem,
  OrderCouponItem: orderItem,
  OrderExtraItem: orderItem,
  OrderFlightItem: items.orderFlightItem,
  OrderInsuranceItem: orderItem,
  OrderSeatMapItem: items.orderSeatMapItem,
  AncillaryItemDimensions: items.ancillaryItemDimensions,
  AncillaryItemWeight: items.ancillaryItemWeight,
  FlightOfferSegment: items.flightOfferSegment,
  LayoutElementProperty: z.enum(cartEnumerations.LayoutElementProperty),

  BasicError: basicError,
  ErrorBody: errorBody,
  DetailedError: detailedError,
};

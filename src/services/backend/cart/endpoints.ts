import { z } from "zod";

import { basicError } from "../errorRecords";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { conflict, failures, notFound, upstream } from "./errors";
import { idText } from "./fieldRules";
import { cartPaxItem, createCartPaxItem, updateCartPaxItem } from "./itemRecords";
import { paymentOption } from "./paymentRecords";
import { cart, cartPax, cmsKeyList, couponRedemption } from "./records";
import {
  createCart,
  createCartPax,
  createCouponRedemption,
  replaceCart,
  replaceCartPax,
  updateCart,
  updateCartInternal,
  updateCartPax,
  updateCouponRedemption,
} from "./requestRecords";

/**
 * The app creates, loads and deletes carts, changes their passengers and customer address, and asks
 * for the ways to pay.
 */
export const cartEndpoints = defineEndpoints({
  getCartCmsKeys: {
    method: "get",
    path: "/cartCmsKeys",
    response: cmsKeyList,
    errors: { 400: failures[400], 401: basicError, 500: basicError, 503: basicError },
  },
  createCart: {
    method: "post",
    path: "/carts",
    body: createCart,
    response: cart,
    errors: { ...failures, ...conflict, ...upstream },
  },
  getCart: {
    method: "get",
    path: "/carts/:cartId",
    params: { cartId: idText },
    response: cart,
    errors: { ...failures, ...notFound, ...upstream },
  },
  replaceCart: {
    method: "put",
    path: "/carts/:cartId",
    params: { cartId: idText },
    body: replaceCart,
    response: cart,
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  updateCart: {
    method: "patch",
    path: "/carts/:cartId",
    params: { cartId: idText },
    body: updateCart,
    response: cart,
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  deleteCart: {
    method: "delete",
    path: "/carts/:cartId",
    params: { cartId: idText },
    errors: { ...failures, ...notFound, ...conflict },
  },
  getCouponRedemptions: {
    method: "get",
    path: "/carts/:cartId/couponRedemptions",
    params: { cartId: idText },
    response: z.array(couponRedemption),
    errors: { ...failures, ...notFound },
  },
  createCouponRedemption: {
    method: "post",
    path: "/carts/:cartId/couponRedemptions",
    params: { cartId: idText },
    body: createCouponRedemption,
    response: couponRedemption,
    errors: { ...failures, ...notFound, ...conflict },
  },
  getCouponRedemption: {
    method: "get",
    path: "/carts/:cartId/couponRedemptions/:cartCouponRedemptionId",
    params: { cartId: idText, cartCouponRedemptionId: idText },
    response: couponRedemption,
    errors: { ...failures, ...notFound },
  },
  replaceCouponRedemption: {
    method: "put",
    path: "/carts/:cartId/couponRedemptions/:cartCouponRedemptionId",
    params: { cartId: idText, cartCouponRedemptionId: idText },
    body: createCouponRedemption,
    response: couponRedemption,
    errors: { ...failures, ...notFound, ...conflict },
  },
  updateCouponRedemption: {
    method: "patch",
    path: "/carts/:cartId/couponRedemptions/:cartCouponRedemptionId",
    params: { cartId: idText, cartCouponRedemptionId: idText },
    body: updateCouponRedemption,
    response: couponRedemption,
    errors: { ...failures, ...notFound, ...conflict },
  },
  deleteCouponRedemption: {
    method: "delete",
    path: "/carts/:cartId/couponRedemptions/:cartCouponRedemptionId",
    params: { cartId: idText, cartCouponRedemptionId: idText },
    errors: { ...failures, ...notFound, ...conflict },
  },
  updateCartInternal: {
    method: "patch",
    path: "/carts/:cartId/internal",
    params: { cartId: idText },
    body: updateCartInternal,
    response: cart,
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  getCartInternal: {
    method: "get",
    path: "/carts/:cartId/internal",
    params: { cartId: idText },
    response: cart,
    errors: { ...failures, ...notFound, ...upstream },
  },
  getCartPaxs: {
    method: "get",
    path: "/carts/:cartId/pax",
    params: { cartId: idText },
    response: z.array(cartPax),
    errors: failures,
  },
  createCartPax: {
    method: "post",
    path: "/carts/:cartId/pax",
    params: { cartId: idText },
    body: createCartPax,
    response: cartPax,
    errors: { ...failures, ...conflict, ...upstream },
  },
  getCartPax: {
    method: "get",
    path: "/carts/:cartId/pax/:cartPaxId",
    params: { cartId: idText, cartPaxId: idText },
    response: cartPax,
    errors: { ...failures, ...notFound },
  },
  replaceCartPax: {
    method: "put",
    path: "/carts/:cartId/pax/:cartPaxId",
    params: { cartId: idText, cartPaxId: idText },
    body: replaceCartPax,
    response: cartPax,
    errors: { ...failures, ...notFound, ...upstream },
  },
  updateCartPax: {
    method: "patch",
    path: "/carts/:cartId/pax/:cartPaxId",
    params: { cartId: idText, cartPaxId: idText },
    body: updateCartPax,
    response: cartPax,
    errors: { ...failures, ...notFound, ...upstream },
  },
  deleteCartPax: {
    method: "delete",
    path: "/carts/:cartId/pax/:cartPaxId",
    params: { cartId: idText, cartPaxId: idText },
    errors: { ...failures, ...notFound },
  },
  getCartPaxItems: {
    method: "get",
    path: "/carts/:cartId/pax/:cartPaxId/items",
    params: { cartId: idText, cartPaxId: idText },
    response: z.array(cartPaxItem),
    errors: { ...failures, ...notFound },
  },
  createCartPaxItem: {
    method: "post",
    path: "/carts/:cartId/pax/:cartPaxId/items",
    params: { cartId: idText, cartPaxId: idText },
    body: createCartPaxItem,
    response: cartPaxItem,
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  getCartPaxItem: {
    method: "get",
    path: "/carts/:cartId/pax/:cartPaxId/items/:cartPaxItemId",
    params: { cartId: idText, cartPaxId: idText, cartPaxItemId: idText },
    response: cartPaxItem,
    errors: { ...failures, ...notFound },
  },
  replaceCartPaxItem: {
    method: "put",
    path: "/carts/:cartId/pax/:cartPaxId/items/:cartPaxItemId",
    params: { cartId: idText, cartPaxId: idText, cartPaxItemId: idText },
    body: createCartPaxItem,
    response: cartPaxItem,
    errors: { ...failures, ...notFound, ...upstream },
  },
  updateCartPaxItem: {
    method: "patch",
    path: "/carts/:cartId/pax/:cartPaxId/items/:cartPaxItemId",
    params: { cartId: idText, cartPaxId: idText, cartPaxItemId: idText },
    body: updateCartPaxItem,
    response: cartPaxItem,
    errors: { ...failures, ...notFound, ...upstream },
  },
  deleteCartPaxItem: {
    method: "delete",
    path: "/carts/:cartId/pax/:cartPaxId/items/:cartPaxItemId",
    params: { cartId: idText, cartPaxId: idText, cartPaxItemId: idText },
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  getPaymentOptions: {
    method: "get",
    path: "/carts/:cartId/paymentOptions",
    params: { cartId: idText },
    response: z.array(paymentOption),
    errors: { ...failures, ...notFound, ...upstream },
  },
});

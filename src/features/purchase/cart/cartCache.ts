/*
 * Derives the cache keys of a cart and a checkout from their GET paths and reads what is stored
 * under them. Whoever reads, writes or removes these entries has to take the key from here, or it
 * may miss the entry that the screens watch.
 */
import { cartHooks } from "@/services/backend/cart/cartApi";
import type { Cart } from "@/services/backend/cart/records";
import { checkoutHooks } from "@/services/backend/checkout/checkoutApi";
import type { Checkout } from "@/services/backend/checkout/records";
import { queryClient } from "@/services/backend/queryClient";

/** The places of the query cache where all purchase screens find the cart and its checkout. */
export const getCartKey = (cartId: string) =>
  cartHooks.getKeyByPath("get", "/carts/:cartId", { params: { cartId } });

export const getCheckoutKey = (checkoutId: string) =>
  checkoutHooks.getKeyByPath("get", "/checkouts/:checkoutId", { params: { checkoutId } });

/**
 * Only looks into the cache: undefined means not loaded, and no request is started.
 */
export const getCachedCart = (cartId: string) => queryClient.getQueryData<Cart>(getCartKey(cartId));

export const getCachedCheckout = (checkoutId: string) =>
  queryClient.getQueryData<Checkout>(getCheckoutKey(checkoutId));

/*
 * Turns a cart into a checkout, shows it and lets its owner abort it. Carts and checkouts live in
 * two maps of the sandbox's state and refer to each other by id, so creating and aborting write to
 * both. Stored records are replaced by changed copies. A checkout starts with one user action that
 * awaits a response, and aborting this action aborts the checkout and releases the cart.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { checkoutEndpoints as endpoints } from "../../src/services/backend/checkout/endpoints";
import type { Checkout } from "../../src/services/backend/checkout/records";
import { ConflictError } from "../ConflictError";
import { addUp } from "../fares/money";
import { playEndpoint } from "../playEndpoint";
import { getGuest, requireKeyAndToken } from "../requireKeyAndToken";
import type { SandboxState } from "../SandboxState";
import { findCart } from "./cart/findCart";
import { getCartState } from "./cart/getCartState";
import { listPaymentOptions } from "./cart/paymentOptions";
import { refuseDuringOrder } from "./cart/refuseDuringOrder";

/** What waits for the passenger between cart and order. The app can only give a checkout up. */
export const createCheckouts = ({ carts, checkouts }: SandboxState) => {
  // Both reading and updating go through here, so that only the guest who owns the cart gets at
  // its checkout. An unknown id is a 404, somebody else's a 403.
  const getCheckout = (c: Context, { checkoutId = "" }: Record<string, string>) => {
    const checkout = checkouts.get(checkoutId);
    if (!checkout) throw new HTTPException(404, { message: "There is no such checkout." });
    if (checkout.userId !== getGuest(c)) {
      throw new HTTPException(403, { message: "This checkout belongs to somebody else." });
    }
    return checkout;
  };

  const router = new Hono();
  router.use("/checkouts/*", requireKeyAndToken);
  playEndpoint(router, endpoints.createCheckout, ({ body }, c) => {
    const cart = findCart(carts, body.cartId, getGuest(c));
    refuseDuringOrder(cart);
    // The passenger agreed to the cart as it was in that version. Without this check, a checkout
    // could carry prices that the app hasn't shown yet.
    if (cart.version !== body.cartVersion) {
      throw new ConflictError("The cart has changed since.", "CART_VERSION_OUTDATED");
    }
    const { paymentMethodType } = body.paymentMethod;
    // Searches the same list that is made for the cart, so direct debit for a cart that isn't in
    // EUR ends in the 400 below.
    const option = listPaymentOptions(cart).find(
      ({ paymentMethod }) => paymentMethod.paymentMethodType === paymentMethodType,
    );
    if (!option) throw new HTTPException(400, { message: "This cart can't be paid so." });

    const { fee = "0.00", paymentMethod } = option;
    // The fee goes into both the total and the sum of fees: a cart of 200.00 paid by card comes to
    // 205.00, and all of it is still to be paid.
    const totalAmount = addUp([cart.totalAmount, fee]);
    const now = new Date().toISOString();
    const checkout: Checkout = {
      id: randomUUID(),
      version: 1,
      created: now,
      lastModified: now,
      userId: cart.userId,
      state: "USER_ACTION_REQUIRED",
      cartId: cart.id,
      cartVersion: cart.version,
      paymentMethod: { paymentMethodType },
      totalAmountFlightsNetPrice: cart.totalAmountFlightsNetPrice,
      totalAmountFlightsTaxesAndFees: cart.totalAmountFlightsTaxesAndFees,
      totalAmountFlights: cart.totalAmountFlights,
      totalAmountExtras: cart.totalAmountExtras,
      totalAmountFees: addUp([cart.totalAmountFees, fee]),
      totalAmount,
      redeemedAmount: cart.redeemedAmount,
      balanceAmount: totalAmount,
      currencyId: cart.currencyId,
      fees: fee === "0.00" ? [] : [{ cmsKey: paymentMethod.cmsKey, price: fee }],
      userActions: [
        {
          id: randomUUID(),
          userActionType: "CheckoutAuthorizeOrderUserAction",
          state: "AWAIT_RESPONSE",
        },
      ],
    };
    checkouts.set(checkout.id, checkout);
    // The cart's version stays the same. A later checkout of the same cart overwrites this id, so
    // the cart points to its newest checkout.
    carts.set(cart.id, { ...cart, checkoutId: checkout.id, state: "IN_CHECKOUT" });
    return checkout;
  });
  playEndpoint(router, endpoints.getCheckout, ({ params }, c) => getCheckout(c, params));
  playEndpoint(router, endpoints.updateCheckoutUserAction, ({ params, body }, c) => {
    const checkout = getCheckout(c, params);
    const action = checkout.userActions?.find(({ id }) => id === params.checkoutUserActionId);
    if (!action) throw new HTTPException(404, { message: "There is no such action." });
    if (body.userActionType !== action.userActionType) {
      throw new HTTPException(400, { message: `This is a ${action.userActionType}.` });
    }
    if (body.state !== "ABORTED") {
      throw new ConflictError("Orders are placed on the booking pages.", "ORDER_NOT_POSSIBLE");
    }
    // Aborting twice gives the same answer and raises the version only once.
    if (action.state === "ABORTED") return action;
    const aborted = { ...action, state: "ABORTED" as const };
    checkouts.set(checkout.id, {
      ...checkout,
      version: checkout.version + 1,
      lastModified: new Date().toISOString(),
      state: "ABORTED",
      userActions: [aborted],
    });
    const cart = carts.get(checkout.cartId);
    // An older checkout must not release a cart that has gone on to a newer one, and the cart may
    // be gone altogether.
    if (cart?.checkoutId === checkout.id && cart.state === "IN_CHECKOUT") {
      carts.set(cart.id, { ...cart, state: getCartState(cart) });
    }
    return aborted;
  });
  return router;
};

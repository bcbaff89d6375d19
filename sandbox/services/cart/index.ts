/*
 * Serves the carts of the guests: creating, reading, patching and deleting them, and listing how
 * they can be paid. Routes for an existing cart first pass through getCart, which checks the
 * owner. Patches then go through change, which checks the result, raises the versions and puts a
 * new record into the shared map, so stored carts are replaced and not altered. Totals are worked
 * out once, from the fares at creation.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { z } from "zod";
import { isRecord } from "../../../src/common/isRecord";
import { cartEndpoints as endpoints } from "../../../src/services/backend/cart/endpoints";
import { type Cart, cart as cartRecord } from "../../../src/services/backend/cart/records";
import { addUp, toCents, toMoney } from "../../fares/money";
import { playEndpoint } from "../../playEndpoint";
import { getGuest, requireKeyAndToken } from "../../requireKeyAndToken";
import type { SandboxState } from "../../SandboxState";
import { buildPassengers } from "./buildPassengers";
import { findCart } from "./findCart";
import { getCartState } from "./getCartState";
import { listPaymentOptions } from "./paymentOptions";
import { refuseDuringOrder } from "./refuseDuringOrder";

const NOTHING = "0.00";

/**
 * Sums up what the flights of all passengers cost. Taxes are the difference of the two sums, taken
 * in cents so that the parts add up exactly: 150.50 in all and 120.50 net leave 15050 - 12050 =
 * 3000 cents, or 30.00.
 */
const addUpFlights = (passengers: ReturnType<typeof buildPassengers>) => {
  const items = passengers.flatMap((passenger) => passenger.items);
  const totalAmountFlights = addUp(items.map(({ price }) => price));
  const totalAmountFlightsNetPrice = addUp(items.map(({ netPrice }) => netPrice));
  const taxes = toCents(totalAmountFlights) - toCents(totalAmountFlightsNetPrice);
  return {
    totalAmountFlightsNetPrice,
    totalAmountFlightsTaxesAndFees: toMoney(taxes),
    totalAmountFlights,
    totalAmount: totalAmountFlights,
    balanceAmount: totalAmountFlights,
  };
};

/** A JSON merge patch: null removes, objects are merged, everything else replaces. */
const applyMergePatch = (target: unknown, patch: unknown): unknown => {
  if (!isRecord(patch)) return patch;
  // A target that isn't a record counts as empty, since spreading false adds nothing. Working on a
  // copy keeps the stored cart intact in case the result is refused.
  const merged = { ...(isRecord(target) && target) };
  for (const [field, change] of Object.entries(patch)) {
    // A field that is new still goes through the merge, so nulls inside it are removed and not
    // stored.
    if (change === null) delete merged[field];
    else merged[field] = applyMergePatch(merged[field], change);
  }
  return merged;
};

/** The carts of all guests, from the chosen fares until they are bought or given up. */
export const createCarts = ({ carts }: SandboxState) => {
  const getCart = (c: Context, { cartId }: Record<string, string>) =>
    findCart(carts, cartId, getGuest(c));

  /** Refuses a change that leaves a record behind that the service wouldn't take. */
  const change = (cart: Cart, patch: Partial<Cart>): Cart => {
    refuseDuringOrder(cart);
    const changed = { ...cart, ...patch };
    // The state is worked out from the changed cart, so a cart in checkout goes back to being
    // orderable or not. Both version numbers rise by one with each change that is accepted.
    const result = cartRecord.safeParse({
      ...changed,
      databaseVersion: cart.databaseVersion + 1,
      version: cart.version + 1,
      lastVersionChange: new Date().toISOString(),
      state: getCartState(changed),
    });
    // Thrown before the map is written, so a refused change leaves cart and version as they were.
    if (!result.success) throw new HTTPException(400, { message: z.prettifyError(result.error) });
    carts.set(cart.id, result.data);
    return result.data;
  };

  const router = new Hono();
  // Has to stand before the endpoints, as Hono runs handlers in the order they were added. The
  // pattern also matches "/carts" itself, so creating a cart needs key and token too.
  router.use("/carts/*", requireKeyAndToken);
  playEndpoint(router, endpoints.createCart, ({ body }, c) => {
    // Throws if a fare can't be had, before anything is stored.
    const pax = buildPassengers(body);
    const now = new Date().toISOString();
    const { agencyId, currencyId, localeId, option, customerAddress, billingAddress } = body;
    const cart: Cart = {
      id: randomUUID(),
      databaseVersion: 1,
      version: 1,
      state: "NOT_ORDERABLE",
      userId: getGuest(c),
      agencyId,
      created: now,
      lastVersionChange: now,
      ...addUpFlights(pax),
      totalAmountExtras: NOTHING,
      totalAmountFees: NOTHING,
      redeemedAmount: NOTHING,
      refundedAmount: NOTHING,
      currencyId,
      localeId,
      option,
      pax,
      ...(customerAddress && { customerAddress }),
      ...(billingAddress && { billingAddress }),
    };
    carts.set(cart.id, cart);
    return cart;
  });
  playEndpoint(router, endpoints.getCart, ({ params }, c) => getCart(c, params));
  playEndpoint(router, endpoints.updateCart, ({ params, body }, c) => {
    const cart = getCart(c, params);
    const patched = applyMergePatch(cart, body) as Cart;
    // Of the merged cart just these four fields are taken over, so a patch can't touch totals,
    // owner or version. A field cleared by null arrives as undefined and overwrites the old value
    // in change.
    const { customerAddress, billingAddress, paymentMethod, option } = patched;
    return change(cart, { customerAddress, billingAddress, paymentMethod, option });
  });
  playEndpoint(router, endpoints.updateCartPax, ({ params, body }, c) => {
    const cart = getCart(c, params);
    const passenger = cart.pax?.find(({ id }) => id === params.cartPaxId);
    if (!passenger) throw new HTTPException(404, { message: "There is no such passenger." });
    // The totals aren't added up again after creation, so other flights would leave them wrong.
    if (body.items) throw new HTTPException(400, { message: "Other flights need a new cart." });
    const { id } = passenger;
    // The id is put back last, so that a patch can't change it.
    const changed = { ...(applyMergePatch(passenger, body) as typeof passenger), id };
    // The passenger is recognised as the same object, which works because it was found in this
    // very list.
    change(cart, { pax: cart.pax?.map((other) => (other === passenger ? changed : other)) });
    return changed;
  });
  playEndpoint(router, endpoints.deleteCart, ({ params }, c) => {
    const cart = getCart(c, params);
    // Deleting doesn't go through change, so it needs this check of its own.
    refuseDuringOrder(cart);
    carts.delete(cart.id);
    return undefined;
  });
  playEndpoint(router, endpoints.getPaymentOptions, ({ params }, c) =>
    listPaymentOptions(getCart(c, params)),
  );
  return router;
};

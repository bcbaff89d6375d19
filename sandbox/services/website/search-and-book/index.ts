/*
 * Serves the booking page, its error page and the cart fragment that the booking page loads and
 * posts to. A payment marks the cart as in order, waits, and then either puts the cart back or
 * replaces it with a trip in the shared sandbox state. The payments map keeps each trip's promise
 * by cart, so repeated requests join the payment under way instead of starting another, and a
 * later visit still finds the trip.
 */
import { setTimeout as wait } from "node:timers/promises";
import { type Context, Hono } from "hono";
import type { Cart } from "../../../../src/services/backend/cart/records";
import { readBody } from "../../../readBody";
import { nameGuest } from "../../../requireKeyAndToken";
import type { SandboxState } from "../../../SandboxState";
import { toTextLanguage } from "../../../texts";
import type { Trip } from "../../../trips";
import { createTrip, type Order, orderSchema } from "./order";
import {
  renderBooking,
  renderCart,
  renderConfirmation,
  renderErrorPage,
  renderGone,
} from "./renderBookingPages";

/** As long as the bank takes; meanwhile nobody can delete the cart. */
const PAYMENT_MILLISECONDS = 400;
const SLOW_PAYMENT_MILLISECONDS = 15_000;

const ERROR_PAGE = "qma/error";
const errorQuery = "code=500&cause=%5Bobject%20Object%5D";

const readLanguage = (c: Context) => toTextLanguage(c.req.param("market"));

/** The pages where a cart from the app becomes a booking, for the guest whose token is in the address. */
export const createBookingPages = ({ carts, trips }: SandboxState) => {
  /** By cart, the trip that its payment leads to; a refused payment is forgotten. */
  const payments = new Map<string, { guest: string; trip: Promise<Trip | undefined> }>();

  const order = async (cart: Cart, wanted: Order) => {
    // This runs before the first await, so the cart is already locked when pay returns.
    carts.set(cart.id, { ...cart, state: "IN_ORDER" });
    await wait(wanted.card === "slow" ? SLOW_PAYMENT_MILLISECONDS : PAYMENT_MILLISECONDS);
    if (wanted.card === "refused") {
      // The cart from before the payment goes back with its old state, and forgetting the promise
      // lets the guest try again.
      carts.set(cart.id, cart);
      payments.delete(cart.id);
      return undefined;
    }
    const trip = createTrip(cart, wanted);
    trips.push(trip);
    carts.delete(cart.id);
    return trip;
  };

  const pay = (cart: Cart, wanted: Order) => {
    const trip = order(cart, wanted);
    // Set in the same turn as the call to order, so the delete after a refusal can't come before
    // it.
    payments.set(cart.id, { guest: cart.userId ?? "", trip });
    return trip;
  };

  /** What has become of the cart in the address; another guest's is as good as none. */
  const find = (c: Context) => {
    const { cartId = "", token = "" } = c.req.query();
    const guest = nameGuest(token);
    const payment = payments.get(cartId);
    const cart = carts.get(cartId);
    return {
      payment: payment?.guest === guest ? payment.trip : undefined,
      cart: cart?.userId === guest ? cart : undefined,
    };
  };

  const showTrip = (c: Context, trip: Trip) =>
    c.html(
      renderConfirmation(
        trip,
        readLanguage(c),
        /Android|iPhone|iPad/.test(c.req.header("user-agent") ?? ""),
      ),
    );

  return new Hono()
    .use(async (c, next) => {
      c.header("Cache-Control", "no-store");
      await next();
    })
    .get("/search-and-book", (c) => {
      // Keeps what precedes the page in the path: /website/eu/search-and-book leads to
      // /website/eu/qma/error.
      const errorPage = c.req.path.replace(/search-and-book\/?$/, `${ERROR_PAGE}?${errorQuery}`);
      return c.html(renderBooking(readLanguage(c), errorPage));
    })
    .get(`/${ERROR_PAGE}`, (c) => c.html(renderErrorPage(readLanguage(c))))
    .get("/search-and-book/cart", async (c) => {
      const trip = await find(c).payment;
      if (trip) return showTrip(c, trip);
      // Looks again, because a payment that was refused during the wait has put the cart back.
      const { cart } = find(c);
      return cart
        ? c.html(renderCart(cart, readLanguage(c)))
        : c.html(renderGone(readLanguage(c)), 404);
    })
    .post("/search-and-book/cart", async (c) => {
      const wanted = await readBody(c, orderSchema);
      // Nothing is awaited between this lookup and pay, so two posts at once can't both start a
      // payment.
      const { payment, cart } = find(c);
      if (!payment && !cart) return c.html(renderGone(readLanguage(c)), 404);
      // A repeated post skips this check, as it only gets the result of the first one. A cart
      // without a pax list fails it with any number of names.
      if (!payment && wanted.travellers.length !== cart?.pax?.length) {
        return c.text("Everybody in the cart needs a name.", 400);
      }
      const trip = await (payment ?? (cart && pay(cart, wanted)));
      return trip ? showTrip(c, trip) : c.text("The payment was refused.", 402);
    });
};

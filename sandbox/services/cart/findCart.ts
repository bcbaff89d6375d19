/*
 * Looks up a cart for one guest, with 404 if there is none and 403 if its owner is another; what
 * it returns is the stored object itself.
 */
import { HTTPException } from "hono/http-exception";
import type { Cart } from "../../../src/services/backend/cart/records";

/** A guest's own cart. */
export const findCart = (carts: Map<string, Cart>, id: string | undefined, guest: string): Cart => {
  const cart = carts.get(id ?? "");
  if (!cart) throw new HTTPException(404, { message: "There is no such cart." });
  if (cart.userId !== guest) {
    throw new HTTPException(403, { message: "This cart belongs to somebody else." });
  }
  return cart;
};

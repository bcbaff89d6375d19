import type { Cart } from "../../../src/services/backend/cart/records";
import { ConflictError } from "../../ConflictError";

/** While its order is being placed, a cart stays as it is. */
export const refuseDuringOrder = ({ state }: Cart): void => {
  if (state === "IN_ORDER") throw new ConflictError("The order is being placed.", "CART_IN_ORDER");
};

import type { Cart } from "../../../src/services/backend/cart/records";

/** The state of a cart that is neither being paid nor ordered. */
export const getCartState = ({ pax = [], customerAddress }: Cart): Cart["state"] => {
  const isComplete =
    customerAddress !== undefined &&
    pax.length > 0 &&
    pax.every(({ firstName, lastName }) => firstName && lastName);
  return isComplete ? "ORDERABLE" : "NOT_ORDERABLE";
};

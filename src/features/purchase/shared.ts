export { useCart } from "./cart/useCart";
export { useCartAndCheckout } from "./cart/useCartAndCheckout";
export { usePreventCloseFlightSearchAndBook } from "./usePreventCloseFlightSearchAndBook";

export { useCartAndCheckout } from "./cart/useCartAndCheckout";
export { usePreventCloseFlightSearchAndBook } from "./usePreventCloseFlightSearchAndBook";

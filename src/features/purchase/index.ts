export { askAboutHandedOverCarts } from "./cart/askAboutHandedOverCarts";

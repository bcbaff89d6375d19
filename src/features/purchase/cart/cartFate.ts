import { i18n } from "@/i18n/i18n";
import type { RootState } from "@/state/RootState";

/** What may have become of a cart when nobody was there to see it. */
export type CartFate = "booking_under_way" | "already_paid";

export const describeCartFate = (fate: CartFate) => ({
  title: i18n.t(`general:${fate}_title`),
  message: i18n.t(`general:${fate}_text`),
});

/** Whether the cart's booking pages were opened, and nothing has been said of its end. */
export const isHandedOver = ({ flightSearch }: RootState, cartId: string) =>
  flightSearch.handedOverCarts.some(({ id }) => id === cartId);

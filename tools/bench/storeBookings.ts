import type { BrowserContext } from "playwright-core";
import { storeState } from "../lib/storeState";
import { makeBookings } from "./makeBookings";

/** Puts bookings where the browser version keeps them, as an earlier visit would have left them. */
export const storeBookings = (count: number) => (context: BrowserContext, address: string) =>
  storeState(context, address, { "root/bookings/data": makeBookings(count) });

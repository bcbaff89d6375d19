/*
 * Opens a trip's app link and returns once its booking has arrived and the dialog is gone.
 */
import type { Page } from "playwright-core";
import { getBookingLink } from "./getBookingLink";
import { getTrip } from "./getTrip";

const TIME_TO_STORE = 1500;

/** Adds one of the sandbox's trips by an app link. */
export const addTrip = async (page: Page, name: string) => {
  const trip = await getTrip(name);
  // Starts listening before the page is opened, or a quick answer would be missed.
  const loaded = page.waitForResponse((response) => response.url().includes(trip.bookingCode));
  await page.goto(new URL(getBookingLink(trip), page.url()).href);
  await loaded;
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.waitForTimeout(TIME_TO_STORE);
};

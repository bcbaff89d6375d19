import type { Page } from "playwright-core";
import { getTrip } from "./getTrip";

const TIME_TO_STORE = 1500;

/** Adds one of the sandbox's trips by an app link, as a message from the airline would hold it. */
export const addTrip = async (page: Page, name: string) => {
  const trip = await getTrip(name);
  const link = new URL("skarvo://addBooking");
  link.searchParams.set("bookingRef", trip.bookingCode);
  link.searchParams.set("lastName", trip.lastName);
  link.searchParams.set("deptDate", trip.departureDate);

  const loaded = page.waitForResponse((response) => response.url().includes(trip.bookingCode));
  await page.goto(`${new URL(page.url()).origin}/?link=${encodeURIComponent(link.href)}`);
  await loaded;
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.waitForTimeout(TIME_TO_STORE);
};

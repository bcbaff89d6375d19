import type { Page } from "playwright-core";
import { control } from "./harness";

interface TripOffer {
  name: string;
  bookingCode: string;
  lastName: string;
  departureDate: string;
}

/** Adds one of the sandbox's trips by its app link, as a message from the airline would hold it. */
export const addTrip = async (page: Page, name: string) => {
  const trips: TripOffer[] = await control("GET", "trips");
  const trip = trips.find((offer) => offer.name === name);
  if (!trip) throw new Error(`The sandbox has no trip "${name}".`);

  const link = new URL("skarvo://addBooking");
  link.searchParams.set("bookingRef", trip.bookingCode);
  link.searchParams.set("lastName", trip.lastName);
  link.searchParams.set("deptDate", trip.departureDate);
  const loaded = page.waitForResponse((response) => response.url().includes(trip.bookingCode));
  await page.goto(`${new URL(page.url()).origin}/?link=${encodeURIComponent(link.href)}`);
  await loaded;
  return trip;
};

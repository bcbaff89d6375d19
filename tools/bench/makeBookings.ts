import { addDays } from "date-fns";
import { buildTrips } from "../../sandbox/trips";
import type { BookingRetrieval } from "../../src/features/bookings/records/BookingRetrieval";
import { toStoredBooking } from "../lib/toStoredBooking";

/** Trips that lie ahead; the others would move to the history. */
const tripNames = ["family", "one-way", "partner", "sister-airline", "far-away"];

const FIRST_BOOKING_CODE = 72000000;

/** Stands on the screen as soon as the next journey can be read: the bookings follow each other. */
export const nextBookingCode = String(FIRST_BOOKING_CODE);

/** Letters alone, as real reservation codes mostly are. */
const toRecordLocator = (index: number) =>
  index
    .toString(26)
    .padStart(6, "0")
    .replace(/./g, (digit) => String.fromCharCode(65 + Number.parseInt(digit, 26)));

/**
 * Stored bookings as the app would hold them after a refresh, in the form of the state's list
 * `bookings.data`. They begin in three days, one more each day.
 */
export const makeBookings = (count: number, now = new Date()): BookingRetrieval[] =>
  Array.from({ length: count }, (_, index) => {
    const name = tripNames[index % tripNames.length];
    const template = buildTrips(addDays(now, index + 3)).find((trip) => trip.name === name);
    if (!template) throw new Error(`The sandbox has no trip "${name}".`);
    const trip = {
      ...template,
      bookingCode: String(FIRST_BOOKING_CODE + index),
      recordLocator: toRecordLocator(index),
    };
    return toStoredBooking(trip, "en", now);
  });

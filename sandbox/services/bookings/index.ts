/*
 * Answers the two ways to load a booking, which differ only in how they find the trip. Both end in
 * answerTrip, which refuses or describes the trip and announces its check-in in the inbox. Trips
 * and messages are shared state, and a load can change them for the next one.
 */
import { type Context, Hono } from "hono";
import { announceCheckIn, type InboxMessage } from "../../inbox";
import type { SandboxState } from "../../SandboxState";
import { toTextLanguage } from "../../texts";
import { findTrip, type Trip, toTripOffer } from "../../trips";
import { answerEnvelope, refuse } from "../answerEnvelope";
import { describeBooking } from "./describeBooking";
import { readToken } from "./token";

const answerTrip = (c: Context, messages: InboxMessage[], trip: Trip | undefined) => {
  if (!trip || trip.peculiarity === "onlyAsServiceBooking") {
    return refuse(c, 404, "RT_1001", "No booking matches these data.");
  }
  if (trip.isCancelled) return refuse(c, 409, "RT_1003", "The booking has been cancelled.");
  const language = toTextLanguage(c.req.query("language"));
  const booking = describeBooking(trip, language);
  announceCheckIn(messages, trip, { language, requestUrl: c.req.url });
  // Set after the booking has been described, so this load still succeeds and the next one is
  // refused with 409.
  if (trip.peculiarity === "cancelledAfterFirstLoad") trip.isCancelled = true;
  return answerEnvelope(c, [booking]);
};

/** Finds bookings by code, name and day, and again by the signed token that it gave out. */
export const createBookings = ({ trips, messages }: SandboxState) =>
  new Hono()
    .get("/bookings", (c) => {
      const { bookingReference: reference, lastName, departureDate } = c.req.query();
      const trip = findTrip(trips, { reference, lastName });
      // A wrong day gets the same 404 as an unknown code or name.
      const isRightDay = trip && toTripOffer(trip).departureDate === departureDate;
      return answerTrip(c, messages, isRightDay ? trip : undefined);
    })
    .get("/bookingsByJWS", (c) => {
      // A token that can't be read gives undefined, which ends in the 404 too.
      const reference = readToken(c.req.query("jws"));
      return answerTrip(
        c,
        messages,
        trips.find(({ recordLocator }) => recordLocator === reference),
      );
    });

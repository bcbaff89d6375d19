/*
 * Serves the manage-booking page and takes its changes. GET and POST both find the trip from the
 * query through read; POST then checks the body against the change schema, lets applyChange alter
 * the trip held in the sandbox state, and answers with fresh booking markup for the page's script
 * to insert. A refusal is a key of labels, sent as text with status 409.
 */
import { type Context, Hono } from "hono";
import { z } from "zod";
import { readBody } from "../../../readBody";
import type { SandboxState } from "../../../SandboxState";
import { toTextLanguage } from "../../../texts";
import { findTrip, isSeatFree, type Trip, toTripOffer } from "../../../trips";
import { labels } from "./labels";
import { canChooseSeat, extrasOnSale, isAhead } from "./offers";
import { renderBooking, renderManageBooking, renderNotFound } from "./renderManageBooking";

/**
 * The objects are strict, so a body with both seat and extra fits neither. The numbers are
 * positions: flight in the flattened journeys, place among the passengers.
 */
const change = z.union([
  z.strictObject({ flight: z.number(), place: z.number(), seat: z.string() }),
  z.strictObject({ flight: z.number(), place: z.number(), extra: z.enum(extrasOnSale) }),
]);

/** Changes the trip itself, so that every service tells of it. Answers with what stands against it. */
const applyChange = (trip: Trip, wanted: z.infer<typeof change>) => {
  const { place } = wanted;
  // With journeys of two and one flights, number 2 is the flight of the second journey.
  const flight = trip.journeys.flat()[wanted.flight];
  if (!flight || !trip.passengers[place]) return "closed";
  if ("extra" in wanted) {
    if (!isAhead(flight)) return "closed";
    // Extras add up, so the same code sent twice is booked twice, whereas a new seat replaces the
    // old one.
    flight.extras.push({ place, code: wanted.extra });
    return undefined;
  }
  // Comes before the seat check, so somebody already checked in gets "closed" even for a free
  // seat.
  if (!canChooseSeat(trip, place, flight)) return "closed";
  if (!isSeatFree(trip, flight, wanted.seat)) return "seatTaken";
  flight.seats[place] = wanted.seat;
  return undefined;
};

/** The page where passengers choose seats and add bags and meals to the booking in its address. */
export const createManageBookingPage = ({ trips }: SandboxState) => {
  const read = (c: Context) => {
    const { bookingNumber: reference, lastName, outboundDate } = c.req.query();
    const trip = findTrip(trips, { reference, lastName });
    // The date must match as well, without dashes: "2024-05-03" is compared as "20240503".
    const isKnown =
      trip &&
      !trip.isCancelled &&
      trip.peculiarity !== "onlyAsServiceBooking" &&
      toTripOffer(trip).departureDate.replaceAll("-", "") === outboundDate;
    return {
      language: toTextLanguage(c.req.param("market")),
      trip: isKnown ? trip : undefined,
    };
  };

  return new Hono()
    .get("/", (c) => {
      const { language, trip } = read(c);
      c.header("Cache-Control", "no-store");
      return trip
        ? c.html(renderManageBooking(trip, language))
        : c.html(renderNotFound(language), 404);
    })
    .post("/", async (c) => {
      const { language, trip } = read(c);
      if (!trip) return c.notFound();
      const refusal = applyChange(trip, await readBody(c, change));
      return refusal
        ? c.text(labels[language][refusal], 409)
        : c.html(renderBooking(trip, language));
    });
};

/*
 * Offers the lists that a passenger needs to describe a tour operator's booking, and takes the
 * finished description. A posted booking is looked up by its reference, its flights are matched
 * against the timetable, and the resulting trip goes into the shared trips. It is then answered in
 * the same form as a booking that was known before.
 */
import { Hono } from "hono";
import { z } from "zod";
import type { ServiceBookingFlight } from "../../src/features/bookings/records/ServiceBooking";
import { stations } from "../network";
import { readBody } from "../readBody";
import type { SandboxState } from "../SandboxState";
import { findText, toTextLanguage } from "../texts";
import { listFlights } from "../timetable";
import type { Flight, Trip } from "../trips";
import { answerEnvelope, refuse } from "./answerEnvelope";
import { describeBooking } from "./bookings/describeBooking";
import { tourOperators } from "./master-data/tourOperators";

const text = z.string().min(1);

/**
 * Strict objects refuse unknown fields. A booking has one or two flights and at least one
 * passenger; middle name and title must be present but may be empty.
 */
const serviceBooking = z.strictObject({
  language: z.enum(["en", "de"]),
  bookingReference: text,
  tourOperator: text,
  flights: z
    .array(
      z.strictObject({
        origin: text,
        destination: text,
        departure: text,
        arrival: text,
        carrier: text,
        flightNumber: text,
      }),
    )
    .min(1)
    .max(2),
  pax: z
    .array(
      z.strictObject({
        firstName: text,
        middleName: z.string(),
        lastName: text,
        salutation: z.enum(["MR", "MRS", "CHD", "INF"]),
        title: z.string(),
        gender: z.enum(["MALE", "FEMALE"]),
      }),
    )
    .min(1),
});

const toServiceFlight = (flight: Flight): ServiceBookingFlight => {
  // Copies exactly the six fields that the strict schema accepts, so a flight from this answer can
  // be posted back unchanged.
  const { origin, destination, departure, arrival, carrier, flightNumber } = flight;
  return { origin, destination, departure, arrival, carrier, flightNumber };
};

/**
 * Pads to four digits: 12 becomes "SB0012".
 */
const createRecordLocator = (index: number) => `SB${String(index).padStart(4, "0")}`;

/** Lets passengers of a tour operator describe a booking that the booking service doesn't know. */
export const createServiceBookings = ({ trips }: SandboxState) =>
  new Hono()
    .get("/tourOperators", (c) => answerEnvelope(c, tourOperators))
    .get("/airports", (c) => {
      const language = toTextLanguage(c.req.query("language"));
      const airports = stations.map(({ id }) => ({
        code: id,
        name: findText(language, `airports/${id}`),
      }));
      return answerEnvelope(c, airports);
    })
    .get("/flights", (c) => {
      // Missing parameters become empty strings, so the search always gets three texts.
      const { origin = "", destination = "", departureDate = "" } = c.req.query();
      const wanted = { origin, destination, departureDate };
      return answerEnvelope(c, listFlights(trips, wanted).map(toServiceFlight));
    })
    .post("/createServiceBooking", async (c) => {
      const { language, bookingReference, tourOperator, flights, pax } = await readBody(
        c,
        serviceBooking,
      );
      const known = trips.find(({ bookingCode }) => bookingCode === bookingReference);
      // A trip that is already known wins: it is answered as stored, and the posted operator,
      // flights and passengers are not used.
      if (known && known.peculiarity !== "onlyAsServiceBooking") {
        return answerEnvelope(c, [describeBooking(known, language)]);
      }

      const journeys = flights.map((wanted) => {
        // The first ten characters are the day of an ISO date and time.
        const departureDate = wanted.departure.slice(0, 10);
        // The trip gets the timetable's own flights rather than the posted ones, and the flight
        // number narrows the result.
        return listFlights(trips, { ...wanted, departureDate }).filter(
          ({ flightNumber }) => flightNumber === wanted.flightNumber,
        );
      });
      // One flight without a match refuses the whole booking, before any trip is changed.
      if (journeys.some((found: Flight[]) => found.length === 0)) {
        return refuse(c, 400, "RT_1012", "No such flight.");
      }
      // Name, description and locator of a known trip are kept. Its peculiarity is not carried
      // over, so a second post with the same reference gets the stored trip from the check above.
      const trip: Trip = {
        name: known?.name ?? `service-booking-${trips.length}`,
        about: known?.about ?? "Made as a service booking",
        bookingCode: bookingReference,
        recordLocator: known?.recordLocator ?? createRecordLocator(trips.length),
        tourOperator,
        passengers: pax,
        journeys,
      };
      // Replaces a known trip at its position, or appends a new one by removing nothing at the
      // end. The array is changed in place because other handlers hold the same one.
      trips.splice(known ? trips.indexOf(known) : trips.length, known ? 1 : 0, trip);
      return answerEnvelope(c, [describeBooking(trip, language)]);
    });

/*
 * Fills the gaps in a freshly received booking from the copy known before: first the reservation
 * codes of each journey, then the carrier and number of each flight. Values present in the answer
 * win. All changes go to an Immer draft, so the answer passed in stays untouched.
 */
import { createNextState } from "@reduxjs/toolkit";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingJourney, BookingLeg } from "../records/BookingJourney";
import { getFlightJourneys, getFlightSegments } from "../records/getFlightJourneys";

type Flight = Pick<BookingLeg, "origin" | "destination" | "departure" | "carrier" | "flightNumber">;

const getFlights = (booking: BookingDetails | undefined): Flight[][] => {
  const segments = getFlightSegments(booking);
  // Segments and legs stay in separate lists, so that below a segment is compared with known
  // segments only and a leg with known legs.
  return [segments, segments.flatMap(({ legs }) => legs)];
};

const isSameFlight = (a: Flight, b: Flight) =>
  a.origin === b.origin && a.destination === b.destination && a.departure === b.departure;

type Codes = BookingJourney["bookingRefs"];

/**
 * Codes pair up by position: with "" and "B" received and "A" and "C" known, the result is "A" and
 * "B". An empty or absent list is replaced as a whole.
 */
const fillInCodes = (codes: Codes, known: Codes): Codes =>
  codes?.length
    ? codes.map((code, index) => (code.reference ? code : (known?.[index] ?? code)))
    : known;

/**
 * Boarding passes are found by the reservation code and the names of the flights. Where a newer answer
 * about the same booking lacks one, the known one still holds.
 */
export const keepKnownCodes = (
  answer: BookingDetails,
  known: BookingDetails | undefined,
): BookingDetails =>
  createNextState(answer, (draft) => {
    const knownJourneys = getFlightJourneys(known);
    getFlightJourneys(draft).forEach((journey, index) => {
      journey.bookingRefs = fillInCodes(journey.bookingRefs, knownJourneys[index]?.bookingRefs);
    });

    const knownFlights = getFlights(known);
    getFlights(draft).forEach((flights, index) => {
      for (const flight of flights.filter((one) => !one.carrier || !one.flightNumber)) {
        const same = knownFlights[index]?.find((one) => isSameFlight(one, flight));
        if (!same) continue;
        flight.carrier ||= same.carrier;
        flight.flightNumber ||= same.flightNumber;
      }
    });
  });

/*
 * Checks which journey a booking's card opens on, with departures given in hours from now, so that
 * negative numbers lie in the past.
 */
import { getFlightJourneys } from "../records/getFlightJourneys";
import { createBooking } from "../testing/createBooking";
import { getStartingFace } from "./getStartingFace";

const FLIGHT_HOURS = 2;
/**
 * One minute in hours, to stay just off the limit. A departure at -2 - 6 + 1/60 with a flight of
 * two hours means an arrival 5 h 59 min ago, which still gives 0; with the minute subtracted it is
 * 6 h 1 min, which gives 1.
 */
const MINUTES = 1 / 60;

test.each([
  ["before the journey out", [[5], [50]], 0],
  ["until six hours after its arrival", [[-FLIGHT_HOURS - 6 + MINUTES], [50]], 0],
  ["from then on", [[-FLIGHT_HOURS - 6 - MINUTES], [50]], 1],
  ["after a journey without a way back", [[-40]], 0],
])("%s", (_when, journeys, face) => {
  const { bookingDetails } = createBooking({ journeys });
  expect(getStartingFace(getFlightJourneys(bookingDetails))).toBe(face);
});

/*
 * Answers a query for one flight leg with its gate and terminal. The leg is looked for among the
 * legs of all trips in the sandbox's state, so a flight that nobody has booked there isn't found.
 */
import { Hono } from "hono";
import type { SandboxState } from "../SandboxState";
import { getGate, getTerminal, listLegs } from "../trips";
import { answerEnvelope, refuse } from "./answerEnvelope";

/** Gate and terminal of a flight, as the check-in system tells them shortly before departure. */
export const createCheckInSummaries = ({ trips }: SandboxState) =>
  new Hono().get("/summaries", (c) => {
    const { marketingCarrier, flightNumber, departureDate, airportCode } = c.req.query();
    // Carrier, number, day and airport of departure must all match. The first hit is enough when
    // several trips share a leg.
    const flight = trips
      .flatMap(({ journeys }) => journeys.flat())
      .flatMap(listLegs)
      .find(
        ({ carrier, flightNumber: number, departure, origin }) =>
          carrier === marketingCarrier &&
          number === flightNumber &&
          departure.slice(0, 10) === departureDate &&
          origin === airportCode,
      );
    if (!flight) return refuse(c, 404, "FLIGHT_NOT_FOUND", "No such flight.");
    return answerEnvelope(c, {
      flightLegInformation: {
        marketingCarrier,
        flightNumber,
        departureDate,
        departureAirport: airportCode,
        gate: getGate(flight),
        terminalName: getTerminal(flight),
      },
    });
  });

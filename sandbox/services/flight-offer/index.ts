/*
 * Routes the two flight offer endpoints: one wraps the timetable's departure days for the given
 * airports into records, the other hands its parsed queries to findVacancies, which does all
 * filtering, sorting and paging itself.
 */
import { Hono } from "hono";
import { flightOfferEndpoints as endpoints } from "../../../src/services/backend/flight-offer/endpoints";
import { playEndpoint } from "../../playEndpoint";
import { listDepartureDays } from "../../timetable";
import { findVacancies } from "./findVacancies";

export const createFlightOffer = () => {
  const router = new Hono();
  playEndpoint(router, endpoints.getDepartureDates, ({ queries }, c) => {
    c.header("Cache-Control", "no-store, max-age=600");
    const days = listDepartureDays(queries.originIds, queries.destinationIds);
    return days.map((departureDate) => ({ departureDate }));
  });
  playEndpoint(router, endpoints.getFlightVacancies, ({ queries }) => findVacancies(queries));
  return router;
};

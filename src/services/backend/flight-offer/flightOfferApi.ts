import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { createServiceHooks } from "../typed-client/createServiceHooks";
import { flightOfferEndpoints } from "./endpoints";
import { getAllFlightVacancies } from "./getAllFlightVacancies";

/** Departure days, flights and their fares. */
export const { api: flightOfferApi } = createBackendService({
  cacheName: QueryKeys.Api.FlightOffer,
  endpoints: flightOfferEndpoints,
  usesMaxAge: true,
});

/** They give the fares of a search as one list, however many calls bring them. */
export const flightOfferHooks = createServiceHooks(QueryKeys.Api.FlightOffer, {
  ...flightOfferApi,
  getFlightVacancies: (config) => getAllFlightVacancies(flightOfferApi.getFlightVacancies, config),
});

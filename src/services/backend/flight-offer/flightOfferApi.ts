import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { flightOfferEndpoints } from "./endpoints";

/** Departure days, flights and their fares. */
export const { api: flightOfferApi, hooks: flightOfferHooks } = createBackendService({
  cacheName: QueryKeys.Api.FlightOffer,
  endpoints: flightOfferEndpoints,
  usesMaxAge: true,
});

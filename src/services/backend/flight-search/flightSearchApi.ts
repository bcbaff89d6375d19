import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { flightSearchEndpoints } from "./endpoints";

/** What the tariffs of a flight include. */
export const { api: flightSearchApi, hooks: flightSearchHooks } = createBackendService({
  cacheName: QueryKeys.Api.FlightSearch,
  endpoints: flightSearchEndpoints,
});

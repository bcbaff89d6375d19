import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { flightEndpoints } from "./endpoints";

/** Flights as they are operated, whether they can be booked or not. */
export const { api: flightApi, hooks: flightHooks } = createBackendService({
  cacheName: QueryKeys.Api.Flight,
  endpoints: flightEndpoints,
});

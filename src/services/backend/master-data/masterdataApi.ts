import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { masterdataEndpoints } from "./endpoints";

/** Airports, countries, currencies and the other reference data of the airline. */
export const { api: masterdataApi, hooks: masterdataHooks } = createBackendService({
  cacheName: QueryKeys.Api.Masterdata,
  endpoints: masterdataEndpoints,
  usesMaxAge: true,
});

import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { loggingEndpoints } from "./endpoints";

/** The airline's central log. The app's own errors go to the crash reporter instead. */
export const { api: loggingApi, hooks: loggingHooks } = createBackendService({
  cacheName: QueryKeys.Api.Logging,
  endpoints: loggingEndpoints,
});

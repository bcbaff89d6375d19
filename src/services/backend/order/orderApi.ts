import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { orderEndpoints } from "./endpoints";

/** The store of placed orders. */
export const { api: orderApi, hooks: orderHooks } = createBackendService({
  cacheName: QueryKeys.Api.Order,
  endpoints: orderEndpoints,
  sendsToken: true,
});

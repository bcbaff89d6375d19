import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { checkoutEndpoints } from "./endpoints";

/** The service between a filled cart and its order. */
export const { api: checkoutApi, hooks: checkoutHooks } = createBackendService({
  cacheName: QueryKeys.Api.Checkout,
  endpoints: checkoutEndpoints,
  sendsToken: true,
});

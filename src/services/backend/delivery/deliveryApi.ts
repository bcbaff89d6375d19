import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { deliveryEndpoints } from "./endpoints";

/** The service behind the app's own check-in. */
export const { api: deliveryApi, hooks: deliveryHooks } = createBackendService({
  cacheName: QueryKeys.Api.Delivery,
  endpoints: deliveryEndpoints,
  sendsToken: true,
});

import { createRandomUuid } from "@/services/platform/randomness";

import { addCustomHeaderInterceptor } from "../clients/addCustomHeaderInterceptor";
import { sendPatchesAsMergePatchJSON } from "../clients/sendPatchesAsMergePatchJSON";
import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { cartEndpoints } from "./endpoints";

/** The service that holds what a passenger is about to buy. */
export const { api: cartApi, hooks: cartHooks } = createBackendService({
  cacheName: QueryKeys.Api.Cart,
  endpoints: cartEndpoints,
  sendsToken: true,
  interceptors: [
    addCustomHeaderInterceptor("/carts", "post", [
      { name: "X-Correlation-ID", value: createRandomUuid },
    ]),
    sendPatchesAsMergePatchJSON(),
  ],
});

import { QueryKeys } from "../QueryKeys";
import { createBackendService } from "../typed-client/createBackendService";
import { pushNotificationsEndpoints } from "./endpoints";

/** Sends passengers messages about the flights they have booked. */
export const { api: pushNotificationsApi, hooks: pushNotificationsHooks } = createBackendService({
  cacheName: QueryKeys.Api.PushNotifications,
  endpoints: pushNotificationsEndpoints,
});

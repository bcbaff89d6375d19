import { errors } from "../flight-offer/errors";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { createPushNotificationRegistration, pushNotificationEvent } from "./records";

/** The app only registers; events come from the airline's flight operations. */
export const pushNotificationsEndpoints = defineEndpoints({
  receivePushNotificationEvent: {
    method: "post",
    path: "/pushNotifications/events",
    body: pushNotificationEvent,
    errors,
  },
  createPushNotificationRegistration: {
    method: "post",
    path: "/pushNotifications/registrations",
    body: createPushNotificationRegistration,
    errors,
  },
});

import { z } from "zod";

import { basicError } from "../errorRecords";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import {
  createPushNotificationRegistration,
  detailedError,
  pushNotificationEvent,
} from "./records";

const errors = {
  400: z.array(basicError),
  401: basicError,
  403: detailedError,
  500: basicError,
  502: basicError,
  503: basicError,
  504: basicError,
};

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

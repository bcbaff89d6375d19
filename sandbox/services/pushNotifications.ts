import { Hono } from "hono";
import { pushNotificationsEndpoints } from "../../src/services/backend/push-notifications/endpoints";
import { playEndpoint } from "../playEndpoint";

/** Takes registrations and flight events that fit their format. No flight changes here by itself. */
export const createPushNotifications = () => {
  const router = new Hono();
  for (const endpoint of Object.values(pushNotificationsEndpoints)) {
    playEndpoint(router, endpoint, () => undefined);
  }
  return router;
};

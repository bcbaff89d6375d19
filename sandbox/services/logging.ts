import { Hono } from "hono";
import { loggingEndpoints } from "../../src/services/backend/logging/endpoints";
import { playEndpoint } from "../playEndpoint";

/** Takes log records that fit their format; nobody reads them here. */
export const createLogging = () => {
  const router = new Hono();
  playEndpoint(router, loggingEndpoints.log, () => undefined);
  return router;
};

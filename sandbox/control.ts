/*
 * Reads and changes the state of a running sandbox over HTTP. Bodies pass a schema before they
 * touch the state. Handlers fetch the state by `getState()` on each request, because a reset puts
 * a new object in its place and one kept from earlier would no longer be served.
 */
import { Hono } from "hono";
import { z } from "zod";
import { faultSchema } from "./faults";
import { addMessage } from "./inbox";
import { readBody } from "./readBody";
import type { SandboxState } from "./SandboxState";
import { toTripOffer } from "./trips";

const configChangesSchema = z.record(z.string(), z.string().nullable());
const pushMessageSchema = z.strictObject({
  title: z.string(),
  body: z.string(),
  code: z.string().optional(),
  bookingReference: z.string().optional(),
  url: z.string().optional(),
});

/** The calls by which tests and curious people steer the sandbox. */
export const createControl = (getState: () => SandboxState, reset: () => void) =>
  new Hono()
    .get("/trips", (c) => c.json(getState().trips.map(toTripOffer)))
    .post("/reset", (c) => {
      // Lets go of the answers that are held back.
      getState().faults = [];
      // Must follow the emptying of the faults: afterwards `getState()` returns the new state,
      // while requests held back still wait on the old one.
      reset();
      return c.body(null, 204);
    })
    .patch("/config", async (c) => {
      Object.assign(getState().configChanges, await readBody(c, configChangesSchema));
      return c.body(null, 204);
    })
    .put("/faults", async (c) => {
      getState().faults = await readBody(c, z.array(faultSchema));
      return c.body(null, 204);
    })
    .get("/requests", (c) => c.json(getState().requests))
    .delete("/requests", (c) => {
      getState().requests = [];
      return c.body(null, 204);
    })
    .post("/push", async (c) => {
      const { title, body, ...payload } = await readBody(c, pushMessageSchema);
      const { messages, pushListeners } = getState();
      // Title and body alone leave an empty rest, which is stored as no payload at all.
      const saysMore = Object.keys(payload).length > 0;
      addMessage(messages, { title, body, payload: saysMore ? payload : undefined });
      // The set of listeners outlives a reset, so those already connected still get messages
      // afterwards.
      for (const deliver of pushListeners) deliver({ title, body });
      return c.body(null, 204);
    })
    .get("/records", (c) => c.json(getState().records))
    .delete("/records", (c) => {
      getState().records = [];
      return c.body(null, 204);
    })
    .all("*", (c) => c.json({ message: "There is no such control call." }, 404));

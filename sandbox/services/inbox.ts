/*
 * Serves one list of messages to all devices and keeps what each has read or hidden on the message
 * itself, under the push token. Reading leaves out what the token has hidden, and an update
 * changes the same state, so the next read shows it.
 */
import { Hono } from "hono";
import { z } from "zod";
import type { InboxMessage } from "../inbox";
import { readBody } from "../readBody";
import type { SandboxState } from "../SandboxState";
import { answerEnvelope, refuse } from "./answerEnvelope";

const messageUpdate = z.strictObject({
  notificationId: z.string(),
  token: z.string().min(1),
  action: z.enum(["HIDE", "READ"]),
});

const describeMessage = (
  { id, title, body, payload, deliveredAt, readAt }: InboxMessage,
  token: string,
) => ({
  id,
  readAt: readAt.get(token) ?? null,
  deliveryTime: deliveredAt,
  notificationMessage: { title, body, ...(payload && { payload }) },
});

/** The messages of each device, known by its push token. */
export const createInbox = ({ messages }: SandboxState) =>
  new Hono()
    .get("/v0/:token", (c) => {
      // Only the body carries the 404; the HTTP status stays 200. A device that has hidden every
      // message gets an empty list instead.
      if (messages.length === 0) {
        return c.json({ code: "404", message: "There is no inbox for this device.", data: null });
      }
      const token = c.req.param("token");
      const pushNotifications = messages
        .filter(({ hiddenOn }) => !hiddenOn.has(token))
        .map((message) => describeMessage(message, token));
      return answerEnvelope(c, { pushNotifications });
    })
    .patch("/v0/", async (c) => {
      const { notificationId, token, action } = await readBody(c, messageUpdate);
      const message = messages.find(({ id }) => id === notificationId);
      if (!message) return refuse(c, 404, "404", "There is no such message.");
      // A repeated READ keeps the time of the first one, and HIDE leaves the read time alone.
      if (action === "HIDE") message.hiddenOn.add(token);
      else message.readAt.set(token, message.readAt.get(token) ?? new Date().toISOString());
      return answerEnvelope(c, {});
    });

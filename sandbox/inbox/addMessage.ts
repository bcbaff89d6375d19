import { randomUUID } from "node:crypto";
import type { InboxMessage } from "./InboxMessage";

type NewMessage = Pick<InboxMessage, "title" | "body" | "payload"> & { id?: string };

/**
 * Puts a message into the inbox, once by its id. Apps remember the ids longer than the sandbox lives, so
 * they are never given out again.
 */
export const addMessage = (
  messages: InboxMessage[],
  { id = randomUUID(), ...message }: NewMessage,
) => {
  if (messages.some((known) => known.id === id)) return;
  const deliveredAt = new Date().toISOString();
  messages.push({ ...message, id, deliveredAt, readAt: new Map(), hiddenOn: new Set() });
};

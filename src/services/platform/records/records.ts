import { type Attributes, send } from "./outbox";

let attributes: Attributes = {};

export const recordEvent = (name: string, params: object = {}): void =>
  send({ kind: "event", name, params });

/** A failure that the app survived, filed under a name. */
export const recordCrash = (name: string, message: string): void =>
  send({ kind: "crash", name, message, attributes });

export const recordLogLine = (line: string): void => send({ kind: "log", line });

/** Attributes travel with every later crash record. */
export const recordAttributes = async (newAttributes: Attributes): Promise<void> => {
  attributes = { ...attributes, ...newAttributes };
  send({ kind: "attributes", attributes: newAttributes });
};

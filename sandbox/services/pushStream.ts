import { Hono } from "hono";
import { streamSSE } from "hono/streaming";
import type { PushListener, SandboxState } from "../SandboxState";

/** Push messages for an app in the browser, as server-sent events with {title, body} as JSON. */
export const createPushStream = ({ pushListeners }: SandboxState) =>
  new Hono().get("/", (c) =>
    streamSSE(c, async (stream) => {
      const listener: PushListener = (message) => {
        void stream.writeSSE({ data: JSON.stringify(message) });
      };
      pushListeners.add(listener);
      const closed = new Promise<void>((resolve) => stream.onAbort(resolve));
      // Browsers report the connection as open only when the first bytes arrive.
      await stream.write(": connected\n\n");
      await closed;
      pushListeners.delete(listener);
    }),
  );

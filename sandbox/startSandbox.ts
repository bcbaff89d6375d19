/*
 * Puts a sandbox behind a Node HTTP server and resolves once it listens, with its address and a
 * way to close it. Requests pass through one function that turns a cut connection into a closed
 * socket instead of an answer.
 */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { getRequestListener, type HttpBindings } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import { ConnectionCut } from "./answerError";
import { createSandbox, type SandboxOptions } from "./createSandbox";

export interface RunningSandbox {
  address: string;
  close: () => Promise<void>;
}

const closeServer = (server: Server) =>
  new Promise<void>((resolve) => {
    // Closing waits for open connections, and a stream may never end by itself, so they are all
    // ended right after.
    server.close(() => resolve());
    server.closeAllConnections();
  });

/** Starts a sandbox that listens; without a port it takes a free one. */
export const startSandbox = ({
  port = 0,
  ...options
}: SandboxOptions & { port?: number } = {}): Promise<RunningSandbox> => {
  const sandbox = createSandbox(options);

  const answer = async (request: Request, bindings: HttpBindings) => {
    try {
      return await sandbox.fetch(request, bindings);
    } catch (error) {
      if (!(error instanceof ConnectionCut)) throw error;
      // Browsers silently repeat a request whose connection ends without a byte; these they give up on.
      bindings.incoming.socket.end("cut");
      // This tells the listener to write nothing more to the socket.
      return RESPONSE_ALREADY_SENT;
    }
  };
  const server = createServer(
    getRequestListener((request, bindings) => answer(request, bindings as HttpBindings), {
      overrideGlobalObjects: false,
    }),
  );

  return new Promise((resolve, reject) => {
    // A taken port is reported as an event, not thrown, so the promise has to listen for it.
    server.once("error", reject);
    server.listen(port, () => {
      const { port: actualPort } = server.address() as AddressInfo;
      resolve({
        address: `http://localhost:${actualPort}`,
        close: () => closeServer(server),
      });
    });
  });
};

import { Hono } from "hono";
import { cors } from "hono/cors";
import { answerError } from "./answerError";
import { createControl } from "./control";
import { applyFaults } from "./faults";
import { recordRequests } from "./recordRequests";
import { createState, type SandboxState } from "./SandboxState";
import { serveAppFiles } from "./serveAppFiles";
import { services } from "./services";

const createBackend = (state: SandboxState) => {
  const backend = new Hono();
  backend.onError(answerError);
  backend.notFound((c) => c.json({ message: "No service answers at this address." }, 404));
  backend.use(recordRequests(state), applyFaults(state));
  for (const { path, createRouter } of services) backend.route(path, createRouter(state));
  return backend;
};

export interface SandboxOptions {
  /** The folder with the browser version of the app; without it only the services answer. */
  staticFolder?: string;
}

/** One backend of its own, with everything in memory. Tests call it without a server: `sandbox.request(…)`. */
export const createSandbox = ({ staticFolder }: SandboxOptions = {}) => {
  const pushListeners: SandboxState["pushListeners"] = new Set();
  const start = () => {
    const state = createState(pushListeners);
    return { state, backend: createBackend(state) };
  };
  let current = start();

  const sandbox = new Hono();
  sandbox.onError(answerError);
  sandbox.use(cors());
  sandbox.route(
    "/sandbox",
    createControl(
      () => current.state,
      () => {
        current = start();
      },
    ),
  );
  if (staticFolder) sandbox.use(serveAppFiles(staticFolder));
  sandbox.all("*", (c) => current.backend.fetch(c.req.raw, c.env));
  return sandbox;
};

import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { remoteConfig } from "@/config/remoteConfig";

import { createSandbox } from "../../../../sandbox";
import type { Fault } from "../../../../sandbox/faults";
import type { RecordedRequest } from "../../../../sandbox/recordRequests";
import { answerRequestsWith } from "./answerRequestsWith";

const ORIGIN = "http://localhost:8080";
const PATHS_OF_THE_APP_ITSELF = ["/remote-config", "/records"];

/**
 * For tests: a sandbox of its own in this process answers the app, which has its configuration
 * when this resolves. Call it before the first request.
 */
export async function connectSandbox() {
  const sandbox = createSandbox();
  answerRequestsWith((request) => sandbox.fetch(request));
  Object.defineProperty(globalThis, "fetch", {
    configurable: true,
    writable: true,
    value: async (input: string | Request, init?: RequestInit) =>
      sandbox.fetch(
        new Request(typeof input === "string" ? new URL(input, ORIGIN).href : input, init),
      ),
  });
  await fetchRemoteConfigValues();

  async function control(method: string, path: string, body?: unknown): Promise<Response> {
    const response = await sandbox.request(`/sandbox${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { "Content-Type": "application/json" },
    });
    if (!response.ok) {
      throw new Error(await response.text());
    }
    return response;
  }

  return {
    /** A call to the sandbox's own control, such as ("POST", "/reset"). */
    control,

    /** Sets values of the remote configuration; null removes one. The app has them at once. */
    configure: async (changes: Record<string, string | null>): Promise<void> => {
      await control("PATCH", "/config", changes);
      await remoteConfig.setMinimumFetchInterval(0);
      await remoteConfig.fetchAndActivate();
    },

    /** Replaces what the sandbox answers otherwise than by itself. */
    scriptAnswers: async (...answers: Partial<Fault>[]): Promise<void> => {
      await control("PUT", "/faults", answers);
    },

    /** The requests to the services since the last call. */
    takeRequests: async (): Promise<RecordedRequest[]> => {
      const requests: RecordedRequest[] = await (await control("GET", "/requests")).json();
      await control("DELETE", "/requests");
      return requests.filter(({ path }) => !PATHS_OF_THE_APP_ITSELF.includes(path));
    },
  };
}

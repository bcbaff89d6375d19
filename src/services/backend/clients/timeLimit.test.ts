/*
 * Checks that the clients give up on a silent service with the same short message, and that a lost
 * network is reported as a timeout only once the limit has passed. The limit is cut to 50 ms so
 * that the tests stay quick.
 */
import { wait } from "@/common/wait";
import { optimizelyApiClient } from "../content/optimizelyApiClient";
import { connectSandbox } from "../testing/connectSandbox";
import { getApiClient, getOciClient } from "./perCallClients";
import { plainClient } from "./plainClient";

// The other constants stay real, among them the timeout message.
jest.mock("@/common/constants", () => ({
  ...jest.requireActual("@/common/constants"),
  REQUEST_TIMEOUT: 50,
}));

test.each<[string, () => Promise<unknown>]>([
  ["the plain client", () => plainClient.get("http://localhost/api/booking")],
  ["a client made per call", async () => (await getApiClient()).get("/common")],
  ["a client of the check-in service", async () => (await getOciClient()).get("ocistatus")],
  ["the content service's client", () => optimizelyApiClient.getApitopdestinations()],
])("%s gives up on a service that never answers", async (_client, request) => {
  const sandbox = await connectSandbox();
  await sandbox.scriptAnswers({ path: "/", delayMs: 5000 });

  // Anchored at both ends, so axios's own longer wording for a timeout would fail.
  await expect(request()).rejects.toThrow(/^timeout$/);
});

// With the limit at 50 ms, a failure after 100 ms counts as a timeout and an immediate one keeps
// its message.
test.each([
  ["after the limit", 100, "timeout"],
  ["before the limit", 0, "Network Error"],
])("a request that Android ends %s tells which of both it was", (_, duration, message) =>
  jest.isolateModulesAsync(async () => {
    const { default: axios }: typeof import("axios") = require("axios");
    // Must be set before plainClient is required: timeLimit takes the adapter it finds at load as
    // its transport and wraps it. The isolated registry makes it load afresh.
    axios.defaults.adapter = async (config) => {
      await wait(duration);
      throw new axios.AxiosError("Network Error", axios.AxiosError.ERR_NETWORK, config);
    };
    const client: typeof plainClient = require("./plainClient").plainClient;

    await expect(client.get("http://localhost/api")).rejects.toThrow(message);
  }),
);

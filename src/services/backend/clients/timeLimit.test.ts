import { optimizelyApiClient } from "../content/optimizelyApiClient";
import { connectSandbox } from "../testing/connectSandbox";
import { getApiClient, getOciClient } from "./perCallClients";
import { plainClient } from "./plainClient";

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

  await expect(request()).rejects.toThrow(/^timeout$/);
});

/*
 * Runs the clients against a sandbox server and checks what arrives there: address, credential and
 * identifying headers. The sandbox and the installation id are set up once for all tests, and each
 * test that sends requests reads them back with takeRequests. The query serializer is tested on
 * its own, without a request.
 */
import { Api } from "@/common/Api";
import { logger } from "@/services/platform/logging";

import { connectBackend } from "../connections";
import { connectSandbox } from "../testing/connectSandbox";
import { addCustomHeaderInterceptor } from "./addCustomHeaderInterceptor";
import { arrayParamSerializer } from "./arrayParamSerializer";
import { getApiClient, getOciClient } from "./perCallClients";
import { addClientInterceptors, plainClient } from "./plainClient";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  connectBackend({ getInstallationId: () => "installation" });
  const paths = ["/api", "/new", "/online-check-in", "/own", "/outside", "/carts"];
  await sandbox.scriptAnswers(...paths.map((path) => ({ path, body: {} })));
});

// The first case drops 0, false, "", null, undefined and the empty list, which leaves e and f. In
// the second, the comma inside "1,2" becomes %2C while the comma between elements stays plain, so
// a reader can tell them apart.
test.each([
  [{ a: 0, b: false, c: "", d: [], e: ["x", "y"], f: "z", g: null, h: undefined }, "e=x,y&f=z"],
  [{ "a&b": "c d", list: ["1,2", 3], flag: true }, "a%26b=c%20d&list=1%2C2,3&flag=true"],
  [{}, ""],
])("the query %j is written as %s", (query, expected) => {
  expect(arrayParamSerializer(query)).toBe(expected);
});

test("clients made per call follow the configuration and carry its credential", async () => {
  await (await getApiClient()).get(Api.INBOX);
  // The first request has gone out under the old configuration; the clients made from here on must
  // pick up the new one.
  await sandbox.configure({ website_auth: null, api_url: "http://localhost/new" });
  const clients = [await getApiClient(), await getApiClient(), await getOciClient()];
  expect(clients[0]).not.toBe(clients[1]);
  await clients[0]?.get(Api.INBOX);
  await clients[2]?.get("/status");

  const requests = await sandbox.takeRequests();

  const authorizations = requests.map(({ headers }) => headers.authorization);
  // Without a credential the API client leaves the header out, while the check-in client sends it
  // empty.
  expect(authorizations).toEqual([`Basic ${btoa("app:sandbox")}`, undefined, ""]);
  expect(requests[1]?.path).toBe(`/new${Api.INBOX}`);
  expect(requests[0]?.headers["x-user-agent"]).toBeUndefined();
});

test("the plain client identifies the installation on the airline's own hosts only", async () => {
  // Registers on the shared axios instance. Clients from axios.create have interceptors of their
  // own and don't take it over.
  addClientInterceptors();
  await plainClient.get("http://localhost/own");
  await plainClient.get("http://127.0.0.1/outside");
  // A path without a host can't be parsed as a URL, so the interceptor throws and the sandbox
  // receives just the two requests before it.
  await expect(plainClient.get("/relative")).rejects.toThrow();

  const requests = await sandbox.takeRequests();

  expect(requests.map(({ headers }) => headers["x-device-id"])).toEqual([
    "installation",
    undefined,
  ]);
  expect(requests[1]?.headers["x-user-agent"]).toContain("SkarvoApp/");
});

test.each([
  ["an empty value", () => "", "Header value for X-Id can't be an empty string."],
  [
    "a failing function",
    () => {
      throw new Error("no id");
    },
    "Error when calculating header value for X-Id: Error: no id",
  ],
])("%s for a header fails the request and is logged", async (_, value, line) => {
  const lines: string[] = [];
  logger.subscribe({ id: "test", severity: 3, callback: (message) => lines.push(message) });
  const client = await getApiClient();
  // The path differs in case from the one requested below, so the test also covers the comparison
  // that ignores case.
  client.interceptors.request.use(
    addCustomHeaderInterceptor("/Carts", "POST", [{ name: "X-Id", value }]),
  );

  await expect(client.post("/carts")).rejects.toThrow();
  // Same path but another method: the header function isn't called and the request goes through.
  await client.get("/carts");

  // One line per failure: a failing function is logged where it is called, and its error skips the
  // check for empty text.
  expect(lines).toEqual([line]);
  expect(await sandbox.takeRequests()).toHaveLength(1);
});

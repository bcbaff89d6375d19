/*
 * Sets lists of faults through the control call and checks how requests to the services then fare.
 * An entry can replace the answer, delay it, add headers, hold it back or cut the connection.
 * Control calls aren't subject to the list, so even a fault on "/" can be taken away again.
 */
import { wait } from "../src/common/wait";
import { createSandbox } from "./createSandbox";

const createFaulty = async (...faults: object[]) => {
  const sandbox = createSandbox();
  const response = await sandbox.request("/sandbox/faults", {
    method: "PUT",
    body: JSON.stringify(faults),
  });
  return { sandbox, status: response.status };
};

it("answers in place of the service, as often as asked and for the method named", async () => {
  // The path matches as a beginning, so "/remote" covers "/remote-config". GET passes over the
  // POST entry, uses up the 502 and then the entry without a status, each good for one answer, and
  // reaches the service on the third call. The POST entry has no limit.
  const { sandbox } = await createFaulty(
    { method: "POST", path: "/remote", status: 409 },
    {
      path: "/remote",
      status: 502,
      body: "<h1>Bad gateway</h1>",
      headers: { "X-From": "proxy" },
      times: 1,
    },
    { path: "/remote", body: { code: "RT_1003" }, times: 1 },
  );
  const badGateway = await sandbox.request("/remote-config");
  expect(badGateway.status).toBe(502);
  expect(badGateway.headers.get("x-from")).toBe("proxy");
  expect(badGateway.headers.get("access-control-allow-origin")).toBe("*");
  expect(await badGateway.text()).toBe("<h1>Bad gateway</h1>");

  const other = await sandbox.request("/remote-config");
  expect([other.status, await other.json()]).toEqual([200, { code: "RT_1003" }]);

  const real = await sandbox.request("/remote-config");
  expect(await real.json()).toHaveProperty("api_url");
  expect((await sandbox.request("/remote-config", { method: "POST" })).status).toBe(409);
});

it("delays or dresses the service's own answer when nothing else is asked", async () => {
  const { sandbox } = await createFaulty({
    path: "/remote-config",
    delayMs: 80,
    headers: { "Cache-Control": "max-age=5" },
  });
  const start = performance.now();
  const response = await sandbox.request("/remote-config");
  // Ten milliseconds below the delay, which leaves room for a timer that fires slightly early.
  expect(performance.now() - start).toBeGreaterThan(70);
  expect(response.headers.get("cache-control")).toBe("max-age=5");
  expect(await response.json()).toHaveProperty("api_url");
});

it.each([
  ["PUT", "faults"],
  ["POST", "reset"],
])("holds an answer back while the list says so, until %s %s", async (method, call) => {
  const held = { path: "/remote-config", hold: true };
  const { sandbox } = await createFaulty(held);
  const answer = sandbox.request("/remote-config");
  // Undefined after 100 ms means that the answer is still held back.
  const look = () => Promise.race([answer, wait(100)]);
  expect(await look()).toBeUndefined();
  // An equal list sent anew must not release the answer: what counts is what the list says.
  await sandbox.request("/sandbox/faults", { method: "PUT", body: JSON.stringify([held]) });
  expect(await look()).toBeUndefined();

  // Only the call for the faults reads the empty list; reset ignores its body.
  await sandbox.request(`/sandbox/${call}`, { method, body: "[]" });
  expect(await (await answer).json()).toHaveProperty("api_url");
});

it("cuts the connection and records the request without a status", async () => {
  const { sandbox } = await createFaulty({ path: "/", drop: true });
  // The error is thrown on by the error handlers instead of becoming a response, so the request
  // itself rejects.
  await expect(sandbox.request("/api/anything")).rejects.toThrow("cut");
  const requests = await (await sandbox.request("/sandbox/requests")).json();
  expect(requests).toMatchObject([{ path: "/api/anything", status: null }]);
});

it("replaces the list each time and refuses one it doesn't understand", async () => {
  const { sandbox } = await createFaulty({ path: "/", status: 500 });
  const put = (body: unknown) =>
    sandbox.request("/sandbox/faults", { method: "PUT", body: JSON.stringify(body) });

  // A misspelt key is refused by name and the old list stays in force, as the 500 below shows.
  const refused = await put([{ path: "/", statuss: 404 }]);
  expect(refused.status).toBe(400);
  expect((await refused.json()).message).toContain("statuss");
  expect((await sandbox.request("/remote-config")).status).toBe(500);

  await put([]);
  expect((await sandbox.request("/remote-config")).status).toBe(200);
});

/*
 * Steers a sandbox through its control calls under /sandbox and checks at the service addresses,
 * or in the recorded lists, what has changed. Requests go straight to `sandbox.request`, so no
 * server or port is needed. Every test creates its own sandbox and thus starts with empty lists.
 * Within a test the order counts, since a call to a service address is itself recorded, while
 * control calls are not.
 */
import { createSandbox } from "./createSandbox";

type Sandbox = ReturnType<typeof createSandbox>;

/**
 * Leaves the body out only when it is undefined; an explicit null would be sent as the JSON text
 * `null`.
 */
const send = (sandbox: Sandbox, method: string, path: string, body?: unknown) =>
  sandbox.request(path, {
    method,
    headers: { "Content-Type": "application/json" },
    ...(body !== undefined && { body: JSON.stringify(body) }),
  });

const readJson = async (sandbox: Sandbox, path: string) => (await sandbox.request(path)).json();

const event = { kind: "event", name: "feature_used", parameters: { action: "view" } };

it("changes remote configuration values and takes them away", async () => {
  const sandbox = createSandbox();
  const { review_enabled, ...others } = await readJson(sandbox, "/remote-config");
  expect(review_enabled).toBe("true");

  await send(sandbox, "PATCH", "/sandbox/config", { update_force_version: "9.0.0" });
  // This change is merged with the one before, so both hold at the end. Null must remove the key
  // from the answer, not appear there as a value.
  await send(sandbox, "PATCH", "/sandbox/config", { review_enabled: null });

  expect(await readJson(sandbox, "/remote-config")).toEqual({
    ...others,
    update_force_version: "9.0.0",
  });
});

// Under a loopback name the two hosts are told apart, whichever of them was asked. The third host
// has only one name, which stands for both.
it.each([
  ["http://127.0.0.1:8123", "http://localhost:8123", "http://127.0.0.1:8123"],
  ["http://localhost:8123", "http://localhost:8123", "http://127.0.0.1:8123"],
  ["http://10.0.2.2:8123", "http://10.0.2.2:8123", "http://10.0.2.2:8123"],
])("gives an app at %s addresses it can reach", async (from, airline, outside) => {
  const config = await readJson(createSandbox(), `${from}/remote-config`);
  expect(config).toMatchObject({ api_url: airline, optimizely_url: `${outside}/content` });
});

it("records what the services are asked, but no control calls", async () => {
  const sandbox = createSandbox();
  // A repeated key becomes a list and a single one stays a string, both decoded. The 404 expected
  // below shows that requests no service answers are recorded too.
  await sandbox.request("/api/flights?state=OK&state=PENDING&name=M%C3%BCller%20%26%20Co", {
    headers: { "X-Device-ID": "device" },
  });
  await send(sandbox, "POST", "/records", { records: [event] });
  // Would be a third entry if control calls were recorded, and `toMatchObject` compares the length
  // of arrays.
  await sandbox.request("/sandbox/trips");

  expect(await readJson(sandbox, "/sandbox/requests")).toMatchObject([
    {
      at: expect.any(String),
      method: "GET",
      path: "/api/flights",
      query: { state: ["OK", "PENDING"], name: "Müller & Co" },
      headers: { "x-device-id": "device" },
      body: null,
      status: 404,
    },
    { method: "POST", path: "/records", query: {}, body: { records: [event] }, status: 204 },
  ]);
  await send(sandbox, "DELETE", "/sandbox/requests");
  expect(await readJson(sandbox, "/sandbox/requests")).toEqual([]);
});

it("keeps what the app sends to the records sink and refuses what doesn't fit", async () => {
  const sandbox = createSandbox();
  const crash = { kind: "crash", message: "went wrong" };
  await send(sandbox, "POST", "/records", { records: [event] });
  await send(sandbox, "POST", "/records", { records: [crash] });
  const refused = await send(sandbox, "POST", "/records", { records: [{ kind: "gossip" }] });

  expect(refused.status).toBe(400);
  expect(await readJson(sandbox, "/sandbox/records")).toEqual([event, crash]);
  await send(sandbox, "DELETE", "/sandbox/records");
  expect(await readJson(sandbox, "/sandbox/records")).toEqual([]);
});

it("brings everything back to the start, and only in its own sandbox", async () => {
  const [sandbox, neighbour] = [createSandbox(), createSandbox()];
  // The neighbour can show the start for both, because two fresh sandboxes answer alike.
  const atStart = await readJson(neighbour, "/remote-config");
  for (const each of [sandbox, neighbour]) {
    await send(each, "PATCH", "/sandbox/config", { information_message: "strike" });
    await send(each, "PUT", "/sandbox/faults", [{ path: "/api", status: 503 }]);
    await send(each, "POST", "/records", { records: [event] });
  }

  expect((await send(sandbox, "POST", "/sandbox/reset")).status).toBe(204);

  // Has to be read before the service addresses are asked again below, as those calls would fill
  // the list.
  expect(await readJson(sandbox, "/sandbox/requests")).toEqual([]);
  expect(await readJson(sandbox, "/sandbox/records")).toEqual([]);
  expect(await readJson(sandbox, "/remote-config")).toEqual(atStart);
  // With the fault gone the bare address gets its 404 again, while the neighbour's still gets 503.
  expect((await sandbox.request("/api")).status).toBe(404);
  expect(await readJson(neighbour, "/sandbox/records")).toEqual([event]);
  expect((await neighbour.request("/api")).status).toBe(503);
});

it("answers pre-flight requests for whatever headers the app sends", async () => {
  // `cors()` without options echoes the requested headers, so the app can send a new one without a
  // list to extend.
  const headers = "authorization,x-api-key,x-correlation-id,x-device-id,x-user-agent";
  const response = await createSandbox().request("/services/carts", {
    method: "OPTIONS",
    headers: {
      Origin: "http://127.0.0.1:8080",
      "Access-Control-Request-Method": "PATCH",
      "Access-Control-Request-Headers": headers,
    },
  });
  expect(response.headers.get("access-control-allow-origin")).toBe("*");
  expect(response.headers.get("access-control-allow-headers")).toBe(headers);
  expect(response.headers.get("access-control-allow-methods")).toContain("PATCH");
});

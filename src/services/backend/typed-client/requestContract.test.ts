/*
 * Checks what a backend service and a content service send, and what they make of the answers,
 * against a sandbox that records requests. Most tests script an answer, make calls through the
 * typed client and then take the recorded requests. The counter for correlation ids, the query
 * cache and the backend connection are shared by the whole run, so a test can influence those
 * after it.
 */
import { z } from "zod";

import { wait } from "@/common/wait";

import { addCustomHeaderInterceptor } from "../clients/addCustomHeaderInterceptor";
import { sendPatchesAsMergePatchJSON } from "../clients/sendPatchesAsMergePatchJSON";
import { connectBackend } from "../connections";
import { queryClient } from "../queryClient";
import { connectSandbox } from "../testing/connectSandbox";
import { createBackendService } from "./createBackendService";
import { createContentService } from "./createContentService";
import { defineEndpoints } from "./defineEndpoints";

/**
 * Jest lifts the mock below above the imports and lets its factory use only outside names that
 * begin with "mock". The arrow function puts off the access until a token is wanted.
 */
const mockGetToken = jest.fn<Promise<string>, []>();
jest.mock("../guest-account/getValidAccessToken", () => ({
  getValidAccessToken: () => mockGetToken(),
}));

/**
 * Loose, so unknown fields survive the check; `seats` may be missing and becomes 1.
 */
const basket = z.looseObject({ id: z.string(), seats: z.int().default(1) });
const endpoints = defineEndpoints({
  getBaskets: {
    method: "get",
    path: "/baskets",
    queries: {
      ownerIds: z.array(z.string()).optional(),
      limit: z.int().default(100),
      minSeats: z.int().min(0).optional(),
      isOpen: z.boolean().optional(),
      region: z.string().optional(),
    },
    headers: { "Accept-Language": z.string().optional() },
    response: z.array(basket),
  },
  getBasket: { method: "get", path: "/baskets/:basketId", response: basket },
  createBasket: { method: "post", path: "/baskets", body: basket, response: basket },
  updateBasket: {
    method: "patch",
    path: "/baskets/:basketId",
    body: z.looseObject({ note: z.string().nullable() }),
    response: basket,
  },
  deleteBasket: { method: "delete", path: "/baskets/:basketId" },
});

/**
 * Never reset: the test that expects "id-1" has to make the first post of the run.
 */
let nextId = 1;
const { api, hooks } = createBackendService({
  cacheName: "api.baskets",
  endpoints,
  sendsToken: true,
  usesMaxAge: true,
  interceptors: [
    addCustomHeaderInterceptor("/baskets", "post", [
      { name: "X-Correlation-ID", value: () => `id-${nextId++}` },
    ]),
    sendPatchesAsMergePatchJSON(),
  ],
});
/**
 * Shares the endpoints with the backend service, so differences in the results come from the
 * services themselves.
 */
const content = createContentService({ cacheName: "content", endpoints });

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  connectBackend({ getInstallationId: () => "installation" });
});
// Brings back the token, which one test makes fail, and takes away requests that an earlier test
// left behind.
beforeEach(async () => {
  mockGetToken.mockResolvedValue("guest-token");
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

test("requests of a backend service carry key, identification and token", async () => {
  await sandbox.scriptAnswers({ path: "/services/baskets", body: [{ id: "a", extra: true }] });

  // `seats` was not in the answer and comes from the schema's default.
  await expect(api.getBaskets()).resolves.toEqual([{ id: "a", seats: 1, extra: true }]);

  const [request] = await sandbox.takeRequests();
  expect(request?.headers).toMatchObject({
    "x-api-key": "sandbox-key",
    "x-device-id": "installation",
    "x-user-agent": expect.stringMatching(
      /^SkarvoApp\/\d+\.\d+\.\d+ \(android.*; com\.skarvo\.app\)$/,
    ),
    authorization: "Bearer guest-token",
  });
  expect(request?.headers["user-agent"]).toBe(request?.headers["x-user-agent"]);
  // The interceptor was set up for "post" only, and this is a "get".
  expect(request?.headers["x-correlation-id"]).toBeUndefined();
});

test("the content service gets neither key nor identification, and its answers are taken as they come", async () => {
  await sandbox.scriptAnswers({ path: "/content/baskets", body: { unexpected: true } });

  // The schema asks for a list, yet this object comes through as it is.
  await expect(
    content.api.getBaskets({ headers: { "Accept-Language": "de-DE" } }),
  ).resolves.toEqual({ unexpected: true });

  const [request] = await sandbox.takeRequests();
  expect(request?.headers["accept-language"]).toBe("de-DE");
  for (const name of ["x-api-key", "x-device-id", "x-user-agent", "authorization"]) {
    expect(request?.headers[name]).toBeUndefined();
  }
});

test("query strings join lists, fill in defaults and leave out empty values", async () => {
  await sandbox.scriptAnswers({ path: "/services/baskets", body: [] });

  await api.getBaskets({ queries: { ownerIds: ["a b", "c&d"], minSeats: 0, isOpen: false } });

  const [request] = await sandbox.takeRequests();
  // Here 0 and false count as empty and are missing, while `limit` comes from its default. The
  // comparison is one of text, so the order of the parameters matters too.
  expect(decodeURIComponent(JSON.stringify(request?.query))).toBe(
    JSON.stringify({ ownerIds: "a b,c&d", limit: "100" }),
  );
});

test("patches are merge patches, and only creations carry a correlation id, each its own", async () => {
  await sandbox.scriptAnswers({ path: "/services/baskets", body: { id: "a" } });

  await api.createBasket({ id: "a" });
  await api.createBasket({ id: "b" });
  await api.updateBasket({ note: null }, { params: { basketId: "a/b" } });
  // A deletion isn't a reading call, so its body comes first, even when there is none.
  await expect(api.deleteBasket(undefined, { params: { basketId: "a" } })).resolves.toBeUndefined();

  const requests = await sandbox.takeRequests();
  const ids = requests.map(({ headers }) => headers["x-correlation-id"]);
  // In the order of the calls: two posts, the patch and the deletion.
  expect(ids).toEqual(["id-1", "id-2", undefined, undefined]);
  expect(requests[0]?.headers["content-type"]).toBe("application/json");
  // The body is sent as the schema returns it, with defaults filled in.
  expect(requests[0]?.body).toEqual({ id: "a", seats: 1 });
  expect(requests[2]?.headers["content-type"]).toBe("application/merge-patch+json");
  // In a merge patch null removes a field, so it must not be dropped as empty.
  expect(requests[2]?.body).toEqual({ note: null });
  // The slash within the id is escaped; otherwise it would begin another path segment.
  expect(requests[2]?.path).toBe("/services/baskets/a%2Fb");
});

test("nothing is sent when a parameter breaks its schema or no token can be had", async () => {
  await expect(api.getBaskets({ queries: { minSeats: 1.5 } })).rejects.toThrow("minSeats");
  // `basketId` has no schema of its own, and even so an empty text is refused.
  await expect(api.getBasket({ params: { basketId: "" } })).rejects.toThrow("basketId");
  mockGetToken.mockRejectedValue(new Error("no account"));
  await expect(api.getBaskets()).rejects.toThrow("no account");

  expect(await sandbox.takeRequests()).toEqual([]);
});

test("one wrong record fails the whole answer, naming the field and not its content", async () => {
  // The first record is right and the second, at index 1, has text for a number, hence "1.seats"
  // in the message.
  const answer = [{ id: "a" }, { id: "b", seats: "Jane Doe" }];
  await sandbox.scriptAnswers({ path: "/services/baskets", body: answer });

  const failure = await api.getBaskets().catch((error: Error) => error.message);

  expect(failure).toContain("1.seats");
  expect(failure).not.toContain("Jane");
});

test("an error page in place of JSON fails the call", async () => {
  await sandbox.scriptAnswers({ path: "/services/baskets", body: "<html>Down</html>" });
  await expect(api.getBaskets()).rejects.toThrow("Wrong answer");
});

/** Whether a cached answer of this age is used without asking the service. */
const isFresh = async (queries: object, age: number) => {
  // Built without `limit`, which the call below passes as undefined; both give the same key.
  const queryKey = hooks.getKeyByPath("get", "/baskets", { queries: { ...queries } });
  // Sets back the time of the answer instead of waiting for it to age.
  queryClient.setQueryData(queryKey, ["cached"], { updatedAt: Date.now() - age });
  // No stale time is passed, so the defaults that the plugin stored for the key decide. A stale
  // entry runs `queryFn` and gives "asked".
  const answer = await queryClient.fetchQuery({ queryKey, queryFn: async () => ["asked"] });
  return answer[0] === "cached";
};

// 300 seconds are 300,000 ms, so 290,000 is still fresh and 310,000 is not. The last two rows
// yield 0 seconds, which leaves the answer stale even at age 0.
test.each([
  ["public, max-age=300", 290_000, true],
  ["public, max-age=300", 310_000, false],
  ["max-age=0", 0, false],
  ["s-maxage=300", 0, false],
])("an answer with Cache-Control %s is fresh after %s ms: %s", async (control, age, expected) => {
  // The header's text serves as an owner id to give each row its own key. Clearing the cache
  // doesn't forget the fresh times, so a shared key would carry them into the next row.
  const queries = { ownerIds: [control], region: "" };
  const headers = { "Cache-Control": control };
  await sandbox.scriptAnswers({ path: "/services/baskets", body: [], headers });

  await api.getBaskets({ queries: { ...queries, limit: undefined } });

  expect(await isFresh(queries, age)).toBe(expected);
  // One more parameter makes another key, which must not inherit the freshness of the first.
  expect(await isFresh({ ...queries, isOpen: true }, age)).toBe(false);
  queryClient.clear();
});

test("requests wait for the configuration", async () => {
  let finishFetch = () => {};
  const fetched = new Promise<void>((resolve) => {
    finishFetch = resolve;
  });
  // The test holds this promise open to stand for a configuration still being fetched.
  connectBackend({ waitForConfiguration: () => fetched });
  await sandbox.scriptAnswers({ path: "/services/baskets", body: [] });

  const answer = api.getBaskets();
  // Gives a request that didn't wait the time to arrive.
  await wait(20);
  expect(await sandbox.takeRequests()).toEqual([]);

  finishFetch();
  await expect(answer).resolves.toEqual([]);
});

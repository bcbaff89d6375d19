/*
 * Plays through the life of a guest account against a sandbox that stands for the identity pool.
 * Each test brings the pool, the keychain and the encrypted storage into some state, calls the
 * account functions, and then checks which requests were sent and what is stored. Requests are
 * recorded until they are taken, so a test that counts them takes those of its preparation first.
 * Modules keep their variables from test to test, which makes the order of the tests matter in one
 * place.
 */
import Constants from "expo-constants";

import { keychain } from "@/services/platform/keychain";
import { encryptedStorage } from "@/services/platform/storage";

import type { RecordedRequest } from "../../../../sandbox/recordRequests";
import { connectSandbox } from "../testing/connectSandbox";
import { resetKeychain } from "./credentials";
import { ensureOAuthUser } from "./ensureOAuthUser";
import { getValidAccessToken, readTokenPayload } from "./getValidAccessToken";
import { handleInitialOAuth } from "./handleInitialOAuth";
import { getPoolAddress } from "./identity-pool/sendPoolRequest";
import { ENCRYPTED_KEY, readAccessToken, readRefreshToken, storeTokens } from "./tokens";

/**
 * The keychain entry with the credentials as JSON, which lets tests read or damage it directly.
 */
const SERVICE = "com.skarvo.app/OAuth_API";
const SIGN_UP = ["SignUp"];
/**
 * One sign-in costs two requests: the start of the password exchange and the answer to the pool's
 * challenge.
 */
const SIGN_IN = ["USER_SRP_AUTH", "RespondToAuthChallenge"];
const REFRESH = ["REFRESH_TOKEN_AUTH"];

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
beforeEach(async () => {
  await sandbox.control("POST", "/reset");
  await encryptedStorage.clear();
  await resetKeychain();
});
// Also undoes the frozen clock and the replaced build variable, which would otherwise reach into
// the tests that follow.
afterEach(() => {
  jest.restoreAllMocks();
});

/** What the pool has been asked since the last look. */
async function takeOperations(): Promise<string[]> {
  return (await sandbox.takeRequests()).map(nameOperation);
}

/**
 * Sign-in and refresh share the operation InitiateAuth, so the flow in the body has to come first
 * to tell them apart. Other requests are named by the header:
 * "AWSCognitoIdentityProviderService.SignUp" gives "SignUp".
 */
function nameOperation({ headers, body }: RecordedRequest): string {
  return (body as { AuthFlow?: string }).AuthFlow ?? headers["x-amz-target"]?.split(".")[1] ?? "";
}

async function startWithAccount(): Promise<string> {
  await handleInitialOAuth();
  // Drops the requests of the sign-up, so that the test counts only its own.
  await takeOperations();
  return (await readAccessToken()) ?? "";
}

/**
 * A missing entry reads as an empty object, so the name is undefined instead of an error.
 */
const readUserName = async () => JSON.parse((await keychain.getSecret(SERVICE)) ?? "{}").userName;

const createToken = (payload: object) => `e30.${btoa(JSON.stringify(payload))}.signature`;

test("the first start makes an account and keeps its credentials and tokens", async () => {
  await handleInitialOAuth();

  expect(await takeOperations()).toEqual([...SIGN_UP, ...SIGN_IN]);
  expect(await readUserName()).toMatch(/^KIVO-Guest-[\da-f]{8}-[\da-f]{4}-4/);
  expect(await encryptedStorage.getItem("@skarvo:api_guest_refresh")).toBeTruthy();
  const token = await encryptedStorage.getItem("@skarvo:api_guest_access");
  // More than the margin of 60 seconds must be left, or the call below would refresh instead of
  // returning the stored token.
  expect(readTokenPayload(token ?? "")?.exp).toBeGreaterThan(Date.now() / 1000 + 60);
  expect(await getValidAccessToken()).toBe(token);
});

// Twelve callers find no token or account, and shareTokenRun hands them all the same promise. The
// eleven tokens in `others` therefore shrink to a set of one.
test("ten simultaneous calls share one sign-up, also with the start and the purchase", async () => {
  const [token, ...others] = await Promise.all([
    ...Array.from({ length: 10 }, () => getValidAccessToken()),
    handleInitialOAuth().then(readAccessToken),
    ensureOAuthUser().then(readAccessToken),
  ]);

  expect(await takeOperations()).toEqual([...SIGN_UP, ...SIGN_IN]);
  expect(new Set(others)).toEqual(new Set([token]));
});

test("a later start renews the tokens; making sure of the account asks nothing", async () => {
  const token = await startWithAccount();

  await ensureOAuthUser();
  expect(await takeOperations()).toEqual([]);
  // A start refreshes even though the stored token is still valid.
  await handleInitialOAuth();
  expect(await takeOperations()).toEqual(REFRESH);
  expect(await readAccessToken()).not.toBe(token);
});

// The margin is one minute and the comparison is strict: with 59 seconds left, now + 60 s lies
// past the end and the token is renewed; with 60 both are equal and it stays.
test.each([
  ["59 seconds from its end", 59, false, REFRESH],
  ["60 seconds from its end", 60, false, []],
  ["still good but not wanted", 3000, true, REFRESH],
  ["without an end", undefined, false, []],
])("a token %s", async (_, secondsLeft, forcesRefresh, expected) => {
  await startWithAccount();
  const now = 1000 * Math.floor(Date.now() / 1000);
  // The clock stands still, since a few milliseconds passing would push the 60-second case over
  // the margin.
  jest.spyOn(Date, "now").mockReturnValue(now);
  // An undefined number of seconds stays undefined, and JSON.stringify then leaves `exp` out.
  const accessToken = createToken({ exp: secondsLeft && now / 1000 + secondsLeft });
  await storeTokens({ accessToken, refreshToken: (await readRefreshToken()) ?? "" });

  // Three calls at once must still cost one refresh at most.
  const tokens = await Promise.all([1, 2, 3].map(() => getValidAccessToken(forcesRefresh)));

  expect(await takeOperations()).toEqual(expected);
  const isKept = expected.length === 0;
  expect(tokens.map((token) => token === accessToken)).toEqual([isKept, isKept, isKept]);
});

// Any answer below status 500 counts as a refusal. The 403 has no code in its body, so the status
// itself becomes the code; `times: 1` lets the sign-in after it through.
test.each([
  ["by the pool", () => encryptedStorage.setItems([[ENCRYPTED_KEY.apiGuestRefresh, "revoked"]])],
  [
    "without a reason",
    () => sandbox.scriptAnswers({ path: "/identity-pool", status: 403, body: "No", times: 1 }),
  ],
])("a refresh refused %s leads to a sign-in with the same account", async (_, refuse) => {
  await startWithAccount();
  const userName = await readUserName();
  await refuse();

  // The stored token is still valid, so only the forced refresh reaches the pool.
  const token = await getValidAccessToken(true);

  expect(await takeOperations()).toEqual([...REFRESH, ...SIGN_IN]);
  expect(await readUserName()).toBe(userName);
  expect(await readAccessToken()).toBe(token);
});

// None of these is an IdentityPoolError, so refreshOAuth passes the error on without trying a
// sign-in. Tokens are stored only after a good answer, which is why the old one survives.
test.each([
  ["no network", { drop: true }],
  ["a failing pool", { status: 500, body: { __type: "InternalErrorException" } }],
  ["somebody else's page", { body: "<html>" }],
])("with %s a refresh costs one request, and the next call tries anew", async (_, fault) => {
  const token = await startWithAccount();
  await sandbox.scriptAnswers({ path: "/identity-pool", ...fault });

  await expect(getValidAccessToken(true)).rejects.toThrow();
  expect(await takeOperations()).toEqual(REFRESH);
  expect(await readAccessToken()).toBe(token);

  await sandbox.scriptAnswers();
  // The failed run was cleared when it ended; if it were kept, this call would get the same
  // rejection again.
  expect(await getValidAccessToken(true)).not.toBe(token);
  expect(await takeOperations()).toEqual(REFRESH);
});

// The last token decodes, but its `exp` is text and fails the schema. The account is still there,
// so a sign-in is enough and no refresh is tried.
test.each(["garbage", "a.b.c", createToken({ exp: "soon" })])(
  "a stored token that can't be decoded counts as none: %s",
  async (accessToken) => {
    await startWithAccount();
    await storeTokens({ accessToken, refreshToken: "" });

    expect(readTokenPayload(await getValidAccessToken())).toBeDefined();
    expect(await takeOperations()).toEqual(SIGN_IN);
  },
);

test.each([
  ["deleted in the pool", () => sandbox.control("POST", "/reset")],
  [
    "whose password is refused",
    async () => {
      const credentials = { userName: await readUserName(), password: "another password" };
      await keychain.setSecret(SERVICE, JSON.stringify(credentials));
    },
  ],
  ["whose keychain entry is damaged", () => keychain.setSecret(SERVICE, "{")],
])("an account %s is replaced", async (_, damage) => {
  await startWithAccount();
  const userName = await readUserName();
  await damage();
  // With a valid token in storage the account wouldn't be looked at and the damage would go
  // unnoticed.
  await encryptedStorage.clear();

  await getValidAccessToken();

  // What is sent before the sign-up can differ from case to case, so only the sign-ups are
  // counted.
  expect((await takeOperations()).filter((name) => name === "SignUp")).toHaveLength(1);
  expect(await readUserName()).not.toBe(userName);
});

test("after a lost connection the next call does what is missing", async () => {
  await sandbox.scriptAnswers({ path: "/identity-pool", drop: true });
  await expect(handleInitialOAuth()).rejects.toThrow("Network Error");
  await expect(getValidAccessToken()).rejects.toThrow("Network Error");
  // A sign-up that failed must leave no credentials behind, or later calls would try to sign in
  // with an account that was never made.
  expect(await readUserName()).toBeUndefined();

  // The first request, the sign-up, gets through; the connection is lost at the sign-in after it.
  // The new account must be saved by then, so that the next call only signs in.
  await sandbox.scriptAnswers(
    { path: "/identity-pool", headers: {}, times: 1 },
    { path: "/identity-pool", drop: true },
  );
  await expect(ensureOAuthUser()).rejects.toThrow("Network Error");
  const userName = await readUserName();
  expect(userName).toBeDefined();

  await sandbox.scriptAnswers();
  await takeOperations();
  await getValidAccessToken();
  expect(await takeOperations()).toEqual(SIGN_IN);
  expect(await readUserName()).toBe(userName);
});

test("offline at a later start, the stored token is used while it is valid", async () => {
  const token = await startWithAccount();
  await sandbox.scriptAnswers({ path: "/identity-pool", drop: true });

  await expect(handleInitialOAuth()).rejects.toThrow("Network Error");

  expect(await getValidAccessToken()).toBe(token);
});

// In the first call the stored account is refused, a new one is made and refused too, which
// signInWithStoredAccount remembers. Calls two and three stop after their sign-in. That memory
// outlasts beforeEach, so tests that expect a replaced account must run before this one.
test("a pool that lets nobody in gets no new account at every call", async () => {
  const refusal = { __type: "NotAuthorizedException" };
  await startWithAccount();
  await encryptedStorage.clear();
  await sandbox.scriptAnswers(
    { path: "/identity-pool", status: 400, body: refusal, times: 1 },
    { path: "/identity-pool", headers: {}, times: 1 },
    { path: "/identity-pool", status: 400, body: refusal },
  );

  for (let call = 0; call < 3; call += 1) {
    await expect(getValidAccessToken()).rejects.toThrow("NotAuthorizedException");
  }

  expect((await takeOperations()).filter((name) => name === "SignUp")).toHaveLength(1);
});

test("a build without an address of its own reaches the pool in its region", () => {
  const poolId = "eu-central-1_Abc";
  // While the build names an address, the pool's id plays no part in it.
  expect(getPoolAddress(poolId)).toBe("/identity-pool");
  jest.replaceProperty(Constants.expoConfig?.extra?.buildVariables, "IDENTITY_POOL_URL", "");
  expect(getPoolAddress(poolId)).toBe("https://cognito-idp.eu-central-1.amazonaws.com/");
});

/*
 * Plays a user pool behind a single POST route, where a header names the operation. Signing up
 * stores a verifier; signing in takes two requests, first for a challenge and then for its signed
 * answer, which earns an access token and a refresh token. The refresh token later renews the
 * access token without a challenge. Accounts, open challenges and refresh tokens live in maps of
 * the created pool, so they are gone after a restart.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { z } from "zod";
import { readBody } from "../../readBody";
import { createAccessToken } from "./createAccessToken";
import {
  createChallenge,
  createVerifier,
  type PasswordChallenge,
  type PasswordVerifier,
} from "./passwordVerification";

/**
 * Keeps the verifier made from the password, not the password itself.
 */
interface Account {
  poolName: string;
  userName: string;
  verifier: PasswordVerifier;
}

const signUpSchema = z.object({
  ClientId: z.string(),
  Username: z.string().min(1),
  Password: z.string().min(8),
});

/**
 * The flow decides which parameters are required, and checking it also narrows their type.
 */
const initiateAuthSchema = z.discriminatedUnion("AuthFlow", [
  z.object({
    AuthFlow: z.literal("USER_SRP_AUTH"),
    ClientId: z.string(),
    AuthParameters: z.object({ USERNAME: z.string(), SRP_A: z.hex() }),
  }),
  z.object({
    AuthFlow: z.literal("REFRESH_TOKEN_AUTH"),
    ClientId: z.string(),
    AuthParameters: z.object({ REFRESH_TOKEN: z.string() }),
  }),
]);

/**
 * The day in the timestamp has no leading zero: "Jan 5" passes, "Jan 05" doesn't.
 */
const challengeResponseSchema = z.object({
  ClientId: z.string(),
  ChallengeName: z.literal("PASSWORD_VERIFIER"),
  ChallengeResponses: z.object({
    USERNAME: z.string(),
    TIMESTAMP: z.string().regex(/^[A-Z][a-z]{2} [A-Z][a-z]{2} [1-9]\d? \d\d:\d\d:\d\d UTC \d{4}$/),
    PASSWORD_CLAIM_SECRET_BLOCK: z.string(),
    PASSWORD_CLAIM_SIGNATURE: z.string(),
  }),
});

const refuse = (c: Context, type: string, message: string) =>
  c.json({ __type: type, message }, 400);

/** Every environment has a pool of its own; their ids are in the remote configuration. */
const findPoolName = (clientId: string) => {
  // "sandbox-client" gives "Sandbox" and "sandbox-client-test" gives "Sandboxtest". An id of
  // another form also falls back to "Sandbox".
  const [, environment] = /^sandbox-client(?:-(\w+))?$/.exec(clientId) ?? [];
  return `Sandbox${environment ?? ""}`;
};

/** Guest accounts: sign-up, sign-in with a secure remote password, and renewed access tokens. */
export const createIdentityPool = () => {
  const accounts = new Map<string, Account>();
  // Keyed by the secret block, which the client sends back with its answer.
  const challenges = new Map<string, { account: Account; challenge: PasswordChallenge }>();
  const refreshTokens = new Map<string, Account>();

  const findAccount = (clientId: string, userName: string) =>
    accounts.get(`${findPoolName(clientId)}/${userName}`);

  const signUp = async (c: Context) => {
    const { ClientId, Username, Password } = await readBody(c, signUpSchema);
    // The same name may exist once in each pool, since the pool is part of the key.
    if (findAccount(ClientId, Username)) {
      return refuse(c, "UsernameExistsException", "User already exists");
    }
    const poolName = findPoolName(ClientId);
    const verifier = createVerifier(poolName, Username, Password);
    accounts.set(`${poolName}/${Username}`, { poolName, userName: Username, verifier });
    return c.json({ UserConfirmed: true, UserSub: randomUUID() });
  };

  const initiateAuth = async (c: Context) => {
    const { AuthFlow, AuthParameters, ClientId } = await readBody(c, initiateAuthSchema);
    if (AuthFlow === "REFRESH_TOKEN_AUTH") {
      const account = refreshTokens.get(AuthParameters.REFRESH_TOKEN);
      if (!account) return refuse(c, "NotAuthorizedException", "Invalid Refresh Token");
      // The answer holds no new refresh token; the client goes on using the one it has.
      return c.json({ AuthenticationResult: createAccessToken(account.userName, ClientId) });
    }
    const account = findAccount(ClientId, AuthParameters.USERNAME);
    if (!account) return refuse(c, "UserNotFoundException", "User does not exist.");
    const challenge = createChallenge(account.verifier, AuthParameters.SRP_A);
    // Remembered until it is answered, because the second request must be checked against this
    // very challenge.
    challenges.set(challenge.secretBlock, { account, challenge });
    return c.json({
      ChallengeName: "PASSWORD_VERIFIER",
      ChallengeParameters: {
        USERNAME: account.userName,
        USER_ID_FOR_SRP: account.userName,
        SALT: account.verifier.salt,
        SRP_B: challenge.publicValue,
        SECRET_BLOCK: challenge.secretBlock,
      },
    });
  };

  const respondToChallenge = async (c: Context) => {
    const { ClientId, ChallengeResponses } = await readBody(c, challengeResponseSchema);
    const { PASSWORD_CLAIM_SECRET_BLOCK: secretBlock } = ChallengeResponses;
    const pending = challenges.get(secretBlock);
    // Removed before the answer is checked, so a challenge allows one attempt, right or wrong.
    challenges.delete(secretBlock);
    // Computed over the pool's and the user's name, joined without a separator, and the timestamp
    // that the client sent. The client must have signed the same values.
    const expected = pending?.challenge.sign(
      pending.account.poolName + pending.account.userName,
      ChallengeResponses.TIMESTAMP,
    );
    // An unknown challenge and a wrong signature get the same answer.
    if (!pending || expected !== ChallengeResponses.PASSWORD_CLAIM_SIGNATURE) {
      return refuse(c, "NotAuthorizedException", "Incorrect username or password.");
    }
    const refreshToken = randomUUID();
    refreshTokens.set(refreshToken, pending.account);
    return c.json({
      AuthenticationResult: {
        ...createAccessToken(pending.account.userName, ClientId),
        RefreshToken: refreshToken,
      },
    });
  };

  const operations: Record<string, (c: Context) => Promise<Response>> = {
    SignUp: signUp,
    InitiateAuth: initiateAuth,
    RespondToAuthChallenge: respondToChallenge,
  };

  return new Hono().post("/", (c) => {
    // The operation is what follows the last dot of the header, so "Service.SignUp" leads to
    // signUp.
    const operation = operations[c.req.header("X-Amz-Target")?.split(".").pop() ?? ""];
    // A missing header or an unknown name finds no operation and is refused with a 400.
    return operation?.(c) ?? refuse(c, "UnknownOperationException", "There is no such operation.");
  });
};

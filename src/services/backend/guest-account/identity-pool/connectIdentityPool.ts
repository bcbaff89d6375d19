/*
 * Carries out the identity pool's operations for guest accounts: sign-up, sign-in by password
 * proof, and refresh. They share one helper that adds the client id and checks the answer against
 * a schema, so a malformed answer rejects before its values are used. Nothing is stored here;
 * callers keep the tokens they get.
 */
import { z } from "zod";

import type { GuestCredentials } from "../credentials";
import { sendPoolRequest } from "./sendPoolRequest";

/**
 * Both are always present: a refresh without a new refresh token passes the old one on.
 */
export interface PoolTokens {
  accessToken: string;
  refreshToken: string;
}

export interface IdentityPool {
  signUp: (credentials: GuestCredentials) => Promise<void>;
  signIn: (credentials: GuestCredentials) => Promise<PoolTokens>;
  refresh: (refreshToken: string) => Promise<PoolTokens>;
}

/**
 * Another kind of challenge fails here, as signIn can answer only this one. The proof reads the
 * hex values as big numbers and decodes the block from base 64.
 */
const challengeAnswer = z.object({
  ChallengeName: z.literal("PASSWORD_VERIFIER"),
  Session: z.string().optional(),
  ChallengeParameters: z.object({
    USER_ID_FOR_SRP: z.string(),
    SRP_B: z.hex(),
    SALT: z.hex(),
    SECRET_BLOCK: z.base64(),
  }),
});

const signInAnswer = z.object({
  AuthenticationResult: z.object({ AccessToken: z.string(), RefreshToken: z.string() }),
});

/** A new refresh token comes only from pools that replace it at each use. */
const refreshAnswer = z.object({
  AuthenticationResult: z.object({ AccessToken: z.string(), RefreshToken: z.string().optional() }),
});

interface PoolIds {
  poolId: string;
  clientId: string;
}

/** As the pool expects it, such as "Tue Sep 1 04:05:06 UTC 2026": the day without a leading zero. */
function formatTimestamp(date: Date): string {
  // "Tue, 01 Sep 2026 04:05:06 GMT" falls into six parts, of which the last is dropped; Number
  // turns "01" into 1.
  const [weekday, day, month, year, time] = date.toUTCString().replace(",", "").split(" ");
  return `${weekday} ${month} ${Number(day)} ${time} UTC ${year}`;
}

export function connectIdentityPool({ poolId, clientId }: PoolIds): IdentityPool {
  const send = <Answer extends z.ZodType>(operation: string, answer: Answer, body: object) =>
    sendPoolRequest({ poolId, operation, answer, body: { ClientId: clientId, ...body } });

  return {
    signUp: async ({ userName, password }) => {
      // The content of the answer doesn't matter; a refusal rejects by its status.
      await send("SignUp", z.unknown(), { Username: userName, Password: password });
    },

    signIn: async ({ userName, password }) => {
      // Loaded at the first sign-in, so that a start which only refreshes doesn't prepare the big
      // numbers.
      const { createPasswordProof } = await import("./createPasswordProof");
      // One proof serves both requests, since the signature needs the secret value behind SRP_A.
      const proof = createPasswordProof();
      const { Session, ChallengeName, ChallengeParameters } = await send(
        "InitiateAuth",
        challengeAnswer,
        {
          AuthFlow: "USER_SRP_AUTH",
          AuthParameters: { USERNAME: userName, SRP_A: proof.publicValue },
        },
      );
      // From here on the pool's own user id takes the place of the user name, in the signature as
      // well as in the answer.
      const { USER_ID_FOR_SRP: userId, SRP_B, SALT, SECRET_BLOCK } = ChallengeParameters;
      // Made once, because the signed text and the sent one must be identical.
      const timestamp = formatTimestamp(new Date());
      // The pool's name is what follows the underscore: "eu-central-1_Abc" gives "Abc".
      const signature = proof.signChallenge(
        { serverValue: SRP_B, salt: SALT, secretBlock: SECRET_BLOCK },
        { poolName: poolId.slice(poolId.indexOf("_") + 1), userName: userId, password },
        timestamp,
      );
      const { AuthenticationResult } = await send("RespondToAuthChallenge", signInAnswer, {
        ChallengeName,
        Session,
        ChallengeResponses: {
          USERNAME: userId,
          TIMESTAMP: timestamp,
          PASSWORD_CLAIM_SECRET_BLOCK: SECRET_BLOCK,
          PASSWORD_CLAIM_SIGNATURE: signature,
        },
      });
      return {
        accessToken: AuthenticationResult.AccessToken,
        refreshToken: AuthenticationResult.RefreshToken,
      };
    },

    refresh: async (refreshToken) => {
      const { AuthenticationResult } = await send("InitiateAuth", refreshAnswer, {
        AuthFlow: "REFRESH_TOKEN_AUTH",
        AuthParameters: { REFRESH_TOKEN: refreshToken },
      });
      return {
        accessToken: AuthenticationResult.AccessToken,
        refreshToken: AuthenticationResult.RefreshToken ?? refreshToken,
      };
    },
  };
}

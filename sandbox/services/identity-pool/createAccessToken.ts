/*
 * Builds an HMAC-signed JWT for a user and client, along with its lifetime and type.
 */
import { createHmac, randomBytes, randomUUID } from "node:crypto";

const LIFETIME_IN_SECONDS = 3600;
/**
 * Drawn anew whenever the module loads, so a restart invalidates the signatures of earlier tokens.
 */
const signingKey = randomBytes(32);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

/** The part of a sign-in's answer that a refresh renews. */
export const createAccessToken = (userName: string, clientId: string) => {
  // JWT times are in seconds, not milliseconds.
  const now = Math.floor(Date.now() / 1000);
  const content = [
    encode({ alg: "HS256", typ: "JWT" }),
    encode({
      token_use: "access",
      client_id: clientId,
      username: userName,
      jti: randomUUID(),
      iat: now,
      exp: now + LIFETIME_IN_SECONDS,
    }),
  ].join(".");
  const signature = createHmac("sha256", signingKey).update(content).digest("base64url");
  return {
    AccessToken: `${content}.${signature}`,
    ExpiresIn: LIFETIME_IN_SECONDS,
    TokenType: "Bearer",
  };
};

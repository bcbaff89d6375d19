/*
 * Plays the server half of a secure remote password login over a 3072-bit group. createVerifier
 * turns a password into a random salt and a number to check it by; createChallenge combines that
 * number with the client's public one. The returned sign closes over the secret exponent and block
 * of its own challenge, so a login must be finished with the challenge object that began it.
 */
import { createHash, createHmac, getDiffieHellman, hkdfSync, randomBytes } from "node:crypto";

/** The pool's side of the secure remote password protocol: it never keeps the password itself. */
export interface PasswordVerifier {
  salt: string;
  value: bigint;
}

export interface PasswordChallenge {
  publicValue: string;
  secretBlock: string;
  /** What only somebody who knows the password can answer. */
  sign: (userId: string, timestamp: string) => string;
}

const toNumber = (bytes: Buffer) => BigInt(`0x${bytes.toString("hex")}`);

const prime = toNumber(getDiffieHellman("modp15").getPrime());
const generator = 2n;

/**
 * Squares and multiplies from the highest bit down, reducing at each step to keep the numbers
 * small. Exponent 5 is "101" and passes through base, base² and base⁵.
 */
const power = (base: bigint, exponent: bigint) => {
  let result = 1n;
  for (const bit of exponent.toString(2)) {
    result = (result * result) % prime;
    if (bit === "1") result = (result * base) % prime;
  }
  return result;
};

/** Big-endian with a sign bit, so never beginning with a one. */
const toBytes = (value: bigint) => {
  // A bit length that is a multiple of eight gets one more byte: 255 becomes 00ff, while 127 stays
  // 7f.
  const length = Math.floor(value.toString(2).length / 8) + 1;
  return Buffer.from(value.toString(16).padStart(length * 2, "0"), "hex");
};

const digest = (...parts: (Buffer | string)[]) => {
  const hash = createHash("sha256");
  for (const part of parts) hash.update(part);
  return hash.digest();
};

const multiplier = toNumber(digest(toBytes(prime), toBytes(generator)));

export const createVerifier = (
  poolName: string,
  userName: string,
  password: string,
): PasswordVerifier => {
  const salt = toNumber(randomBytes(16));
  const identity = digest(`${poolName}${userName}:${password}`);
  return {
    salt: salt.toString(16),
    value: power(generator, toNumber(digest(toBytes(salt), identity))),
  };
};

export const createChallenge = (
  { value }: PasswordVerifier,
  clientDigits: string,
): PasswordChallenge => {
  const clientValue = BigInt(`0x${clientDigits}`);
  const secretValue = toNumber(randomBytes(32));
  const publicValue = (multiplier * value + power(generator, secretValue)) % prime;
  const secretBlock = randomBytes(512);

  return {
    publicValue: publicValue.toString(16),
    secretBlock: secretBlock.toString("base64"),
    sign: (userId, timestamp) => {
      const scrambler = digest(toBytes(clientValue), toBytes(publicValue));
      // The client reaches the same number from its password, without knowing secretValue.
      const sharedSecret = power(
        (clientValue * power(value, toNumber(scrambler))) % prime,
        secretValue,
      );
      // The scrambler is re-encoded because toBytes may put a zero byte in front; the raw digest
      // would then give another key.
      const key = hkdfSync(
        "sha256",
        toBytes(sharedSecret),
        toBytes(toNumber(scrambler)),
        "Caldera Derived Key",
        16,
      );
      return createHmac("sha256", Buffer.from(key))
        .update(userId)
        .update(secretBlock)
        .update(timestamp)
        .digest("base64");
    },
  };
};

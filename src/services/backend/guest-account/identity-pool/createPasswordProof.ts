import { hkdf } from "@noble/hashes/hkdf.js";
import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";

import { createRandomKey } from "@/services/platform/randomness";

import { moduloPrime, PRIME, powerModulo } from "./powerModulo";

const GENERATOR = 2n;
const KEY_PURPOSE = utf8ToBytes("Caldera Derived Key");
const KEY_LENGTH = 16;

interface Challenge {
  /** The pool's public value and the salt, as hexadecimal digits. */
  serverValue: string;
  salt: string;
  /** Base-64 text that the pool recognises its challenge by. */
  secretBlock: string;
}

interface Account {
  /** The pool's id without its region. */
  poolName: string;
  userName: string;
  password: string;
}

/**
 * Begins a secure remote password exchange: `publicValue` goes to the pool, and its challenge is
 * answered with a signature that only somebody who knows the password can make.
 */
export function createPasswordProof() {
  const secretValue = toNumber(createRandomKey() + createRandomKey());
  const publicValue = powerModulo(GENERATOR, secretValue);

  return {
    publicValue: publicValue.toString(16),

    signChallenge(challenge: Challenge, account: Account, timestamp: string): string {
      const { poolName, userName, password } = account;
      const serverValue = toNumber(challenge.serverValue);
      if (serverValue % PRIME === 0n || serverValue >= PRIME) {
        throw new Error("The identity pool sent an unsafe value");
      }
      const scrambler = hash(toBytes(publicValue), toBytes(serverValue));
      const passwordKey = hash(
        toBytes(toNumber(challenge.salt)),
        sha256(utf8ToBytes(`${poolName}${userName}:${password}`)),
      );
      const multiplier = hash(toBytes(PRIME), toBytes(GENERATOR));
      const mask = moduloPrime(multiplier * powerModulo(GENERATOR, passwordKey));
      const sharedSecret = powerModulo(
        moduloPrime(serverValue + PRIME - mask),
        secretValue + scrambler * passwordKey,
      );
      const key = hkdf(sha256, toBytes(sharedSecret), toBytes(scrambler), KEY_PURPOSE, KEY_LENGTH);
      const signature = hmac(
        sha256,
        key,
        concatBytes(
          utf8ToBytes(poolName + userName),
          Uint8Array.from(atob(challenge.secretBlock), (character) => character.charCodeAt(0)),
          utf8ToBytes(timestamp),
        ),
      );
      return btoa(String.fromCharCode(...signature));
    },
  };
}

const toNumber = (digits: string) => BigInt(`0x${digits}`);

const hash = (...parts: Uint8Array[]) => toNumber(bytesToHex(sha256(concatBytes(...parts))));

/** The pool counts the first bit as a sign: a number that begins with a one gets a zero byte before it. */
function toBytes(value: bigint): Uint8Array {
  const digits = value.toString(16);
  const wholeBytes = digits.length % 2 === 0 ? digits : `0${digits}`;
  return hexToBytes(/^[89a-f]/.test(wholeBytes) ? `00${wholeBytes}` : wholeBytes);
}

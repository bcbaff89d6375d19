import { getRandomBytes } from "expo-crypto";

/** 128 random bits as 32 hexadecimal digits. */
export const createRandomKey = (): string =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");

/** A version 4 UUID. Browsers have a function for it, but not for pages from unsafe addresses. */
export const createRandomUuid = (): string => {
  const digits = createRandomKey();
  const variant = "89ab".charAt(Number.parseInt(digits.charAt(16), 16) % 4);
  return [
    digits.slice(0, 8),
    digits.slice(8, 12),
    `4${digits.slice(13, 16)}`,
    variant + digits.slice(17, 20),
    digits.slice(20),
  ].join("-");
};

import { getRandomBytes } from "expo-crypto";

/** 128 random bits as 32 hexadecimal digits. */
export const createRandomKey = (): string =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");

import { getRandomBytes, randomUUID } from "expo-crypto";

/** 128 random bits as 32 hexadecimal digits. */
export const createRandomKey = (): string =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");

/** A version 4 UUID from the device's secure random source. */
export const createRandomUuid = (): string => randomUUID();

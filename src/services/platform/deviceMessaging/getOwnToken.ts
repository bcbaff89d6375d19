import { createRandomKey } from "../randomness";
import { getStoredText } from "../settings";

/** The key of the inbox where nobody delivers push messages. */
export const getOwnToken = (): string => getStoredText("deviceMessaging", "token", createRandomKey);

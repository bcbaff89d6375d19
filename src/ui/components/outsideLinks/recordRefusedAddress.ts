import { getScheme } from "@/services/platform/links";
import { logError } from "@/services/platform/logging";

/** Names the scheme alone: the rest may tell who the passenger is. */
export const recordRefusedAddress = (functionName: string, address: string): void =>
  logError({
    functionName,
    error: "The device can't open this address.",
    additionalInfo: { scheme: getScheme(address) },
  });

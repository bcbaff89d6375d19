import { logError } from "@/services/platform/logging";

/** Hands the passenger's decisions to the pages' own consent layer. What isn't JSON stays out of them. */
export const createConsentScript = (sessionData: string): string => {
  if (!sessionData) return "";
  try {
    const value = JSON.stringify(JSON.parse(sessionData));
    return `window.UC_UI_USER_SESSION_DATA = ${value};`;
  } catch {
    logError({ functionName: "createConsentScript", error: "The session data aren't JSON." });
    return "";
  }
};

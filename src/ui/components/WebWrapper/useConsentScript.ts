import { useEffect, useState } from "react";
import { wait } from "@/common/wait";
import { getUserSessionData } from "@/services/platform/consent";
import { logError } from "@/services/platform/logging";

const LONGEST_WAIT = 1000;

/** Hands the passenger's decisions to the pages' own consent layer. What isn't JSON stays out of them. */
const createConsentScript = (sessionData: string): string => {
  if (!sessionData) return "";
  try {
    const value = JSON.stringify(JSON.parse(sessionData));
    return `window.UC_UI_USER_SESSION_DATA = ${value};`;
  } catch {
    logError({ functionName: "createConsentScript", error: "The session data aren't JSON." });
    return "";
  }
};

const loadConsentScript = async () => {
  try {
    return createConsentScript(await getUserSessionData());
  } catch (error) {
    logError({ functionName: "getUserSessionData", error });
    return "";
  }
};

/** Undefined while the first page waits for it; a late one still reaches the pages that follow. */
export const useConsentScript = (): string | undefined => {
  const [script, setScript] = useState<string>();

  useEffect(() => {
    void loadConsentScript().then(setScript);
    void wait(LONGEST_WAIT).then(() => setScript((known) => known ?? ""));
  }, []);

  return script;
};

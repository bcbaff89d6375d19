import { useEffect, useState } from "react";
import { wait } from "@/common/wait";
import { getUserSessionData } from "@/services/platform/consent";
import { logError } from "@/services/platform/logging";
import { createConsentScript } from "./createConsentScript";

const LONGEST_WAIT = 1000;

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

import { useEffect } from "react";
import { getLaunchLink, subscribeToAppLinks } from "@/services/platform/appLinks";
import { runStep } from "../runStep";
import { handleDynamicLink } from "./handleDynamicLink";

/** Takes app links from the first moment and carries them out, one after the other. */
export const useDeepLinking = () => {
  useEffect(() => {
    let lastLink: string | null = null;
    let lastRun: Promise<void> = Promise.resolve();

    const takeLink = (link: string | null) => {
      if (!link || link === lastLink) return;
      lastLink = link;
      lastRun = lastRun.then(() => runStep("handleDynamicLink", () => handleDynamicLink(link)));
    };

    void runStep("getLaunchLink", async () => takeLink(await getLaunchLink()));
    return subscribeToAppLinks(takeLink);
  }, []);
};

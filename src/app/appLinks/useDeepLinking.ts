import { useEffect } from "react";
import { forgetLaunchLink, getLaunchLink, subscribeToAppLinks } from "@/services/platform/appLinks";
import { runStep } from "../runStep";
import { handleDynamicLink } from "./handleDynamicLink";

/** Takes app links from the first moment. One that comes twice in a row is carried out once. */
export const useDeepLinking = () => {
  useEffect(() => {
    let lastLink: string | null = null;

    const carryOut = async (link: string) => {
      const isAnswered = await handleDynamicLink(link);
      forgetLaunchLink();
      if (!isAnswered && lastLink === link) lastLink = null;
    };

    const takeLink = (link: string | null) => {
      if (!link || link === lastLink) return;
      lastLink = link;
      void runStep("handleDynamicLink", () => carryOut(link));
    };

    void runStep("getLaunchLink", async () => takeLink(await getLaunchLink()));
    return subscribeToAppLinks(takeLink);
  }, []);
};

import { useMemo } from "react";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { getTextLanguage, SimplifiedLanguageCodes } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { getLinksSkarvoDe } from "./getLinksSkarvoDe";
import { getLinksSkarvoEn } from "./getLinksSkarvoEn";
import type { Links } from "./Link";

/** The addresses of all pages in the language in use. */
export const useLinks = (): Links => {
  const language = useGetCurrentLanguage();
  const configVersion = useRemoteConfigVersion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the addresses come from the configuration
  return useMemo(
    () =>
      getTextLanguage(language) === SimplifiedLanguageCodes.de
        ? getLinksSkarvoDe()
        : getLinksSkarvoEn(),
    [language, configVersion],
  );
};

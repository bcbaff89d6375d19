import { useState } from "react";
import { i18n } from "@/i18n/i18n";
import type { LanguageCode } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { logError } from "@/services/platform/logging";
import { showToastOrAlert } from "@/ui/components/notices";

/** The language that the user has chosen last, which becomes active as soon as its texts are there. */
export const useLanguageChoice = () => {
  const current = useGetCurrentLanguage();
  const [wanted, setWanted] = useState<LanguageCode>();

  const choose = async (language: LanguageCode) => {
    setWanted(language);
    try {
      await i18n.changeLanguage(language);
    } catch (error) {
      logError({ functionName: "useLanguageChoice", error });
      showToastOrAlert({ message: i18n.t("errorMessages:no_connection_body_default") });
    }
    setWanted((newest) => (newest === language ? undefined : newest));
  };

  return [wanted ?? current, choose] as const;
};

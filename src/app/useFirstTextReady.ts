import { useEffect, useState } from "react";
import { languageReady } from "@/i18n/i18n";
import { logError } from "@/services/platform/logging";
import { loadFonts } from "@/ui/design-system/fonts/loadFonts";

/** True when the first text can be drawn in its language and face. */
export const useFirstTextReady = () => {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    Promise.all([languageReady, loadFonts()])
      .catch((error) => logError({ functionName: "useFirstTextReady", error }))
      .finally(() => setIsReady(true));
  }, []);

  return isReady;
};

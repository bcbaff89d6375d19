import { languageReady } from "@/i18n/i18n";
import { logError } from "@/services/platform/logging";
import { loadFonts } from "@/ui/design-system/fonts/loadFonts";
import { showLateTexts } from "./showLateTexts";

/**
 * Settles when the first text can be drawn in its language and face. Asked for as early as this, both
 * are on their way while the rest of the app is still being read.
 */
export const firstTextReady = Promise.all([languageReady, loadFonts()])
  .then(() => undefined)
  .catch((error) => logError({ functionName: "firstTextReady", error }));

void showLateTexts();

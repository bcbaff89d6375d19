import { defaultNS, i18n, languageReady } from "@/i18n/i18n";
import { getCurrentLanguage, getTextLanguage } from "@/i18n/languages";
import { loadLanguage } from "@/i18n/loadTexts";
import { loadPersistently } from "@/ui/navigation/loadPersistently";

/** A start whose texts didn't come shows English or bare keys; here it gets its own language after all. */
export const showLateTexts = async () => {
  await languageReady;
  if (i18n.hasResourceBundle(getTextLanguage(getCurrentLanguage()), defaultNS)) return;
  await loadPersistently("texts", () => loadLanguage(getCurrentLanguage()));
  // Whatever is on the screen draws its texts anew.
  i18n.emit("languageChanged", getCurrentLanguage());
};

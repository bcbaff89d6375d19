import { TEXTS_SERVED } from "@/i18n/awaitText";
import { i18n } from "@/i18n/i18n";
import { SimplifiedLanguageCodes } from "@/i18n/languages";
import { getAndSetTranslationBundles, loadTextClusters } from "@/i18n/served";
import { createAppAsyncThunk } from "../createAppAsyncThunk";
import type { TranslationHashes } from "./TranslationHashes";

/** Adds the served texts, each as soon as it comes; what fails loses only itself. */
export const loadAllTranslations = createAppAsyncThunk(
  "system/loadAllTranslations",
  async (_: undefined, { dispatch, getState }) => {
    const getHashes = () => getState().system.translationHashes;

    const loadClusters = async (language: SimplifiedLanguageCodes) => {
      const hashes = await loadTextClusters(language, getHashes()[language]);
      if (!hashes) return;
      const payload: TranslationHashes = { ...getHashes(), [language]: hashes };
      // By its type: the slice itself listens to this thunk's neighbours.
      dispatch({ type: "system/setTranslationHashes", payload });
    };

    const announce = () => i18n.emit(TEXTS_SERVED);
    await Promise.all([
      getAndSetTranslationBundles().then(announce),
      ...Object.values(SimplifiedLanguageCodes).map(loadClusters),
    ]);
    announce();
  },
);

import { type ConfigKey, ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { downloadFileToInternalDocumentFSOnce } from "@/services/platform/fileCache";
import { logError } from "@/services/platform/logging";

const KEYS: ConfigKey[] = [ConfigValues.SEARCH_WIDGET_BACKGROUND_URL];

/** Fetches the configured pictures before a screen needs them. */
export const downloadPictures = async (): Promise<void> => {
  try {
    const urls = KEYS.map(getConfigValue).filter(Boolean);
    await Promise.all(urls.map(downloadFileToInternalDocumentFSOnce));
  } catch (error) {
    logError({ functionName: "downloadPictures", error });
  }
};

/*
 * Drops the configured picture addresses that are empty and downloads the rest side by side, all
 * within a single runStep.
 */
import { type ConfigKey, ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { downloadFileToInternalDocumentFSOnce } from "@/services/platform/fileCache";
import { runStep } from "./runStep";

const KEYS: ConfigKey[] = [ConfigValues.SEARCH_WIDGET_BACKGROUND_URL];

/** Fetches the configured pictures before a screen needs them. */
export const downloadPictures = () =>
  runStep("downloadPictures", async () => {
    const urls = KEYS.map(getConfigValue).filter(Boolean);
    await Promise.all(urls.map(downloadFileToInternalDocumentFSOnce));
  });

import { loadAsync } from "expo-font";
import { logError } from "@/services/platform/logging";
import { ICON_FONT_FAMILY } from "../icons/ICON_FONT_FAMILY";
import { FontFamily } from "../typography";
import { fontFiles } from "./fontFiles";

/**
 * Start-up waits for this before it shows the first text, so that no line changes its width later.
 * It never fails: without its face a text appears in one of the platform's own.
 */
export const loadFonts = async () => {
  try {
    await loadAsync({
      [FontFamily.Regular]: fontFiles.Regular,
      [FontFamily.Bold]: fontFiles.Bold,
      [FontFamily.Heavy]: fontFiles.Heavy,
      [ICON_FONT_FAMILY]: fontFiles.Icons,
    });
  } catch (error) {
    logError({ functionName: "loadFonts", error });
  }
};

import { loadAsync } from "expo-font";
import { waitAtMost } from "@/common/waitAtMost";
import { logError } from "@/services/platform/logging";
import { ICON_FONT_FAMILY } from "../icons/ICON_FONT_FAMILY";
import { FontFamily } from "../typography";
import { fontFiles } from "./fontFiles";

/** A phone's keychain that hangs keeps the fonts, too, from being read. */
const LONGEST_WAIT = 8_000;

const load = async () => {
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

/**
 * Start-up waits for this before it shows the first text, so that no line changes its width later.
 * It never fails: without its face a text appears in one of the platform's own.
 */
export const loadFonts = () => waitAtMost(LONGEST_WAIT, load());

import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { logDebugInfo } from "@/services/platform/logging";
import { hideSplashScreen } from "@/services/platform/splashScreen";
import { wait } from "@/common/wait";
import { readScreenReaderState } from "./readScreenReaderState";

const LONGEST_WAIT_FOR_CONFIGURATION = 10_000;
const LONGEST_SPLASH_AFTER_RESTORE = 1_000;

/**
 * Runs once, when the root has been drawn for the first time. `storedDataShown` settles when the
 * restored state is on the screen: the splash screen covers it for at most one second more.
 */
export const appStartUpProcess = async (storedDataShown: Promise<void>) => {
  const configuration = fetchRemoteConfigValues();
  void storedDataShown
    .then(() => Promise.race([configuration, wait(LONGEST_SPLASH_AFTER_RESTORE)]))
    .then(hideSplashScreen);

  await Promise.race([configuration, wait(LONGEST_WAIT_FOR_CONFIGURATION)]);
  void readScreenReaderState();
  void logDebugInfo("App start up process finished");
};

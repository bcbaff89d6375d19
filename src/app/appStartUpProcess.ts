/*
 * Starts the configuration fetch once and lets two waits share its promise: one decides when the
 * splash screen goes, the other when the configuration counts as settled. What comes after that
 * runs unawaited, so the process ends without it.
 */
import { waitAtMost } from "@/common/waitAtMost";
import { configurationSettled } from "@/config/configurationSettled";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { logDebugInfo } from "@/services/platform/logging";
import { hideSplashScreen } from "@/services/platform/splashScreen";
import { ensureAddresses } from "./configuration";
import { downloadPictures } from "./downloadPictures";
import { readScreenReaderState } from "./readScreenReaderState";
import { storedDataShown } from "./StoredDataGate";

const LONGEST_WAIT_FOR_CONFIGURATION = 10_000;
const LONGEST_SPLASH_OVER_STORED_DATA = 1_000;

/**
 * The second counts from the moment the stored data are shown, not from the start: data shown
 * after 3 s with the fetch still running hide the splash screen at about 4 s.
 */
const hideSplashScreenInTime = async (configuration: Promise<void>) => {
  await storedDataShown.promise;
  await waitAtMost(LONGEST_SPLASH_OVER_STORED_DATA, configuration);
  await hideSplashScreen();
};

/** The configuration is worth waiting for, but a slow network must not keep anybody from the trip. */
export const appStartUpProcess = async () => {
  const configuration = fetchRemoteConfigValues();
  void hideSplashScreenInTime(configuration);

  await waitAtMost(LONGEST_WAIT_FOR_CONFIGURATION, configuration);
  // Settled even when the time ran out: requests held in waitForConfiguration then go on, or fail
  // there for want of addresses.
  configurationSettled.settle();
  void ensureAddresses();
  void readScreenReaderState();
  void downloadPictures();
  void logDebugInfo("App start up process finished");
};

/*
 * Asks the remote configuration for fresh values, then sets how long later calls must wait before
 * they fetch again. Each step has its own try, so a failed fetch is logged and the interval is
 * still set.
 */
import { logDebugInfo, logError } from "@/services/platform/logging";
import { isEnvStaging } from "./environments";
import { remoteConfig } from "./remoteConfig";

const MINIMUM_FETCH_INTERVAL = { staging: 1800, others: 10_800 };

/** Never fails: without an answer the values of the last fetch or of the build stay in force. */
export const fetchRemoteConfigValues = async (): Promise<void> => {
  try {
    // False means either that the minimum interval hasn't passed yet or that the fetched values
    // equal those in force.
    const isActivated = await remoteConfig.fetchAndActivate();
    void logDebugInfo(
      isActivated
        ? "Configs were retrieved from the backend and activated."
        : "No configs were fetched from the backend, and the local configs were already activated",
    );
  } catch (error) {
    logError({ functionName: "fetchRemoteConfigValues", error });
  }

  try {
    await remoteConfig.setMinimumFetchInterval(
      isEnvStaging() ? MINIMUM_FETCH_INTERVAL.staging : MINIMUM_FETCH_INTERVAL.others,
    );
  } catch (error) {
    logError({ functionName: "setConfigSettings", error });
  }
};

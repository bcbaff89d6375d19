/*
 * Adapts a configuration value to the environment chosen in a staging build. For the Optimizely
 * URL a choice of its test environment wins and returns at once. Otherwise the server environment
 * decides: replaceConfigKeys may swap the key, and the text found under it is rewritten. Without a
 * choice, or with an unknown one, the value comes back unchanged.
 */
import { isValueOfObject } from "@/common/objects";
import { logError } from "@/services/platform/logging";
import { type ConfigKey, ConfigValues } from "./ConfigValues";
import { getSelectedEnvironments, OptimizelyEnvironment, ServerEnvironment } from "./environments";
import { remoteConfig } from "./remoteConfig";
import { replaceConfigKeys } from "./replaceConfigKeys";

/** Each changes the first occurrence only: later ones belong to names, not to the environment. */
const REWRITES: Partial<Record<ServerEnvironment, (value: string) => string>> = {
  // Turns "api-stage.quality.host" into "api.host".
  [ServerEnvironment.Live]: (value) => value.replace(".quality.", ".").replace("-stage", ""),
  [ServerEnvironment.Test]: (value) => value.replace("-stage", "-test"),
  [ServerEnvironment.Preprod]: (value) => value.replace("-stage", "-preprod"),
  [ServerEnvironment.Dev]: (value) => value.replace("-stage", "-dev"),
};

const recordedEnvironments = new Set<unknown>();

const recordUnknownEnvironment = (environment: unknown) => {
  // Without this check each read of a value would log the same unknown environment anew.
  if (recordedEnvironments.has(environment)) return;
  recordedEnvironments.add(environment);
  logError({
    functionName: "getConfigValue",
    error: "unknown environment",
    additionalInfo: { environment },
  });
};

/** What a key with a value reads as in a staging build. */
export const readForSelectedEnvironment = (key: ConfigKey, value: string): string => {
  const { selectedEnvironment, selectedOptimizelyEnvironment } = getSelectedEnvironments();
  if (
    key === ConfigValues.OPTIMIZELY_URL &&
    selectedOptimizelyEnvironment === OptimizelyEnvironment.Test
  ) {
    return remoteConfig.getString(ConfigValues.OPTIMIZELY_TEST_URL);
  }

  if (!selectedEnvironment) return value;
  if (!isValueOfObject(ServerEnvironment, selectedEnvironment)) {
    recordUnknownEnvironment(selectedEnvironment);
    return value;
  }
  const rewrite = REWRITES[selectedEnvironment];
  // Reads the swapped key afresh; if that one has no value, the result is empty, not the ordinary
  // key's value. Dev, for example, reads bh_dev1_api_url for bh_api_url and then changes "-stage"
  // to "-dev" in it.
  return rewrite
    ? rewrite(remoteConfig.getString(replaceConfigKeys(selectedEnvironment)[key] ?? key))
    : value;
};

/*
 * Looks up one key in the remote configuration, which itself falls back to the build's default. In
 * staging builds a value that isn't empty then passes through readForSelectedEnvironment.
 */
import { logError } from "@/services/platform/logging";
import { type ConfigKey, ConfigValues } from "./ConfigValues";
import { isEnvStaging } from "./environments";
import { readForSelectedEnvironment } from "./readForSelectedEnvironment";
import { remoteConfig } from "./remoteConfig";

/**
 * Being empty is normal for these, so it isn't logged.
 */
const OPTIONAL_KEYS: readonly ConfigKey[] = [
  ConfigValues.INFORMATION_MESSAGE,
  ConfigValues.UPDATE_FORCE_VERSION,
  ConfigValues.UPDATE_NOTIFY_VERSION,
  ConfigValues.SEARCH_WIDGET_BACKGROUND_URL,
  ConfigValues.BASIC_AUTH_PASSWORD,
  ConfigValues.BASIC_AUTH_USER,
];

/** The value now in force, "" when there is none. Staging builds follow the chosen environment. */
export const getConfigValue = (key: ConfigKey): string => {
  const held = remoteConfig.getString(key);
  const value = held && isEnvStaging() ? readForSelectedEnvironment(key, held) : held;

  // Checked after the rewriting, so an empty value of the chosen environment is logged, too; the
  // caller still gets the empty string.
  if (!value && !OPTIONAL_KEYS.includes(key)) {
    logError({
      functionName: "getConfigValue",
      error: "key was not found",
      additionalInfo: { key },
    });
  }
  return value;
};

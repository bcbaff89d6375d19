import lt from "semver/functions/lt";
import valid from "semver/functions/valid";
import { getAppVersion } from "@/common/appVersion";
import type { ConfigKey } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { logError } from "@/services/platform/logging";

const recorded = new Set<string>();

/** It is asked at every drawing. */
const recordOnce = (key: ConfigKey, version: string) => {
  if (recorded.has(version)) return;
  recorded.add(version);
  logError({ functionName: "isBelowVersion", error: "not a version", additionalInfo: { key } });
};

/** Whether this app is older than the configured version; an empty or unreadable one asks for nothing. */
export const isBelowVersion = (key: ConfigKey): boolean => {
  const appVersion = getAppVersion();
  const version = getConfigValue(key);
  if (!appVersion || !version) return false;
  if (valid(version)) return lt(appVersion, version);
  recordOnce(key, version);
  return false;
};

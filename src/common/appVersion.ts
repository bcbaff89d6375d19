/*
 * Reads the version from Expo's configuration, "" when it holds none.
 */
import Constants from "expo-constants";

export function getAppVersion(): string {
  return Constants.expoConfig?.version ?? "";
}

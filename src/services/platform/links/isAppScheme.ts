/*
 * Recognises the app's own schemes; flat lets the setting be one text, a list or missing.
 */
import Constants from "expo-constants";

export const isAppScheme = (scheme: string): boolean =>
  [Constants.expoConfig?.scheme].flat().includes(scheme);

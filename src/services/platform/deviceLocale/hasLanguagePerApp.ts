import {
  mayHavePerAppLanguage,
  selectByPlatform,
  systemVersion,
} from "@/services/platform/platform";

/** Whether the system lets the user choose a language for this app alone. */
export const hasLanguagePerApp = () =>
  mayHavePerAppLanguage &&
  Number.parseInt(String(systemVersion), 10) >= selectByPlatform({ ios: 13, android: 33 });

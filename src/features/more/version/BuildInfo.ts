import Constants from "expo-constants";

/** What kind of build this is, as `app.config.ts` writes it down. */
export interface BuildInfo {
  version: string;
  target: string;
  releaseData?: { counter?: string };
  ticketData?: { ticketNumber?: string };
  nightlyData?: { date?: string };
  incrementData?: { pi?: string; sprint?: string };
}

export const getBuildInfo = (): BuildInfo => Constants.expoConfig?.extra?.buildInfo;

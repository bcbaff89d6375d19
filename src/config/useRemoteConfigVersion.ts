import { useSyncExternalStore } from "react";
import { remoteConfig } from "./remoteConfig";

/** Draws the caller again when new configuration values are in force; it then reads them anew. */
export const useRemoteConfigVersion = (): number =>
  useSyncExternalStore(remoteConfig.subscribe, remoteConfig.getVersion);

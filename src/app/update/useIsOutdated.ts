import { useSyncExternalStore } from "react";
import type { ConfigKey } from "@/config/ConfigValues";
import { remoteConfig } from "@/config/remoteConfig";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { useIsOnline } from "@/services/backend/queries/useIsOnline";
import { updatesByLoadingAnew } from "@/services/platform/platform";
import { isBelowVersion } from "./isBelowVersion";

/** Whether the passenger needs a newer version than this one, and can get it now. */
export const useIsOutdated = (key: ConfigKey): boolean => {
  useRemoteConfigVersion();
  const isOnline = useIsOnline();
  const isFetched = useSyncExternalStore(remoteConfig.subscribe, remoteConfig.isFetched);
  // A browser that doesn't reach the airline would only load the same version again.
  const canUpdate = !updatesByLoadingAnew || (isOnline && isFetched);
  return canUpdate && isBelowVersion(key);
};

import { ConfigValues } from "@/config/ConfigValues";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { ForceUpdate } from "./ForceUpdate";
import { isBelowVersion } from "./isBelowVersion";

export const useForceUpdate = () => {
  useRemoteConfigVersion();
  const shouldForceUpdate = isBelowVersion(ConfigValues.UPDATE_FORCE_VERSION);
  return { shouldForceUpdate, forceUpdateElement: shouldForceUpdate ? <ForceUpdate /> : null };
};

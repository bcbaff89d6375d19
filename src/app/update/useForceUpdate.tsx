/*
 * Turns the check against UPDATE_FORCE_VERSION into a flag and a ready element, null while no
 * update is due.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { ForceUpdate } from "./ForceUpdate";
import { useIsOutdated } from "./useIsOutdated";

export const useForceUpdate = () => {
  const shouldForceUpdate = useIsOutdated(ConfigValues.UPDATE_FORCE_VERSION);
  return { shouldForceUpdate, forceUpdateElement: shouldForceUpdate ? <ForceUpdate /> : null };
};

import { FeatureScreens, getRemoteFeatureToggle } from "@/config/featureSwitches";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** False for a screen whose feature the operator has switched off. */
export const isEnabledScreen = ({ name }: Pick<RouteEntry, "name">): boolean => {
  const feature = new Map(Object.entries(FeatureScreens)).get(name);
  return feature === undefined || getRemoteFeatureToggle(feature);
};

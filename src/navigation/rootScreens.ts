import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** The screens above the tab bar, as the features contribute them. */

/** Registered only while the feature "apis" is switched on. */
export const getApisStackScreens = (): RouteEntry[] => [];

export const getOtherStackScreens = (): RouteEntry[] => [];

/** Modals with a stack of their own, which draws their headers. */
export const ModalNavigators: readonly RouteEntry[] = [];

/** Modals of a single screen. */
export const ModalScreens: readonly RouteEntry[] = [];

import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** The steps that only some check-ins have; the step order says which. */
export const documentSteps: readonly RouteEntry[] = [];

/** Open over the steps, each for one passenger. */
export const documentModals: readonly RouteEntry[] = [];

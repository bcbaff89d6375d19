import type { ComponentType } from "react";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** A row of a route table as the properties of a navigator's screen. */
export const createScreenProps = (
  { name, component, options, params }: RouteEntry,
  translate: (key: string) => string,
) => ({
  name,
  // The navigator hands every screen its route and navigation, whichever of them it takes.
  component: component as ComponentType,
  // Looked up when the screen opens.
  options: () => ({ title: translate(`routes:${name}`), ...options }),
  initialParams: params,
});

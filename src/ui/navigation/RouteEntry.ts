import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { ModalScreen, StackScreen } from "@/navigation/routeNames";

/** A screen as a feature contributes it: the navigators register it under its name. */
export interface RouteEntry {
  name: StackScreen | ModalScreen;
  /** Loaded at first use: see `lazyScreen`. */
  component: ComponentType<never>;
  /** Laid over the options that the navigator gives all its screens. */
  options?: NativeStackNavigationOptions;
  /** The screen's initial parameters. */
  params?: object;
}

import { Switch as NativeSwitch, type SwitchProps } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { type TrackingProps, withTracking } from "../tracking";
import { Switch } from "./Switch";

/** The browser has no switch of its own and gets the kit's drawing of the Android one. */
export const PlatformSwitch = ({
  identityTag: _identityTag,
  trackingData: _trackingData,
  trackWithoutContext: _trackWithoutContext,
  ...props
}: SwitchProps & TrackingProps) =>
  isBrowser ? <Switch {...(props as object)} /> : <NativeSwitch {...props} />;
PlatformSwitch.displayName = "Switch";

export const SwitchWithTracking = withTracking(PlatformSwitch);

export { Switch, type SwitchProps } from "./Switch";
export { PlatformSwitch, SwitchWithTracking } from "./SwitchWithTracking";

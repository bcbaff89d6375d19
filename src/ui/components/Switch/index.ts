export { Switch } from "./Switch";
export { PlatformSwitch, SwitchWithTracking } from "./SwitchWithTracking";

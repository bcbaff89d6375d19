export { Switch, type SwitchProps } from "./Switch";
export { SwitchWithTracking } from "./SwitchWithTracking";

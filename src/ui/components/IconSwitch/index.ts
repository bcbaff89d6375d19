export { IconSwitch, type IconSwitchProps } from "./IconSwitch";

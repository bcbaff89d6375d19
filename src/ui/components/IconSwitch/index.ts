export { IconSwitch } from "./IconSwitch";

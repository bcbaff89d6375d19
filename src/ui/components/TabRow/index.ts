export { Tab, type TabProps } from "./Tab";
export { TabRow } from "./TabRow";

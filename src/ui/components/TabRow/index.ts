export { Tab } from "./Tab";
export { TabRow } from "./TabRow";

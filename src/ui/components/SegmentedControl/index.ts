export { SegmentedControl } from "./SegmentedControl";

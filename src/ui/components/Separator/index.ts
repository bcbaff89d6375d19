export { DottedSeparator } from "./DottedSeparator";
export { ListSeparator } from "./ListSeparator";
export { Separator } from "./Separator";

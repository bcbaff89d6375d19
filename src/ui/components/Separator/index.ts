export { DottedSeparator } from "./DottedSeparator";
export { ListSeparator } from "./ListSeparator";
export { Separator, type SeparatorProps } from "./Separator";

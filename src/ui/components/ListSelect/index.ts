export type { SearchableEntry } from "./filterEntries";
export { ListSelect, type ListSelectProps } from "./ListSelect";

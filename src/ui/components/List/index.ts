export { List } from "./List";
export { ListItem } from "./ListItem";
export { ListWithSections } from "./ListWithSections";

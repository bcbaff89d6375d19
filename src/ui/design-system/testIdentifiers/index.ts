export { ElementID } from "./ElementID";
export { TestIDContext } from "./TestIDContext";
export * from "./testIdentifiers";

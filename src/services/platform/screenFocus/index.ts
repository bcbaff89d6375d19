export { followScreens } from "./followScreens";
export { giveFocus } from "./giveFocus";
